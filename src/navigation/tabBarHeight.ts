import { Dimensions, StatusBar } from 'react-native';
import { PlatformUtils } from '@/platform/PlatformUtils';
import { theme } from '@/theme/theme';

let height = 0;

/** Notes the height that the bar has measured. */
export function setTabBarHeight(measured: number): number {
  height = measured;
  return height;
}

/** The room that the tabs take at the lower edge; on iPhones it depends on the model. */
function getBottomTabsSpacing(extra = 0): number {
  if (!PlatformUtils.isIOS()) return height;
  const { iPhone12, iPhone13, iPhone16 } = theme.viewport;
  return (iPhone12 || iPhone13 ? 26 : iPhone16 ? 41 : 38) + extra;
}

/** Height that remains for a full-screen banner. */
export const getFullHeightBannerAvailableHeight = (extra = 0): number =>
  PlatformUtils.isIOS()
    ? theme.viewport.height - getBottomTabsSpacing(extra)
    : Dimensions.get('window').height + (StatusBar.currentHeight ?? 0) - height;
