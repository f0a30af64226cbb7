import { PlatformUtils } from '@/platform/PlatformUtils';

export function buildLayout() {
  const isIOS = PlatformUtils.isIOS();
  return {
    screenPadding: isIOS ? 20 : 16,
    navToolbarPadding: isIOS ? 20 : 16,
    homeLayoutVerticalMargin: isIOS ? 8 : 4,
    navToolbarHeight: isIOS ? 44 : 62,
  };
}
