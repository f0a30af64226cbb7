import { PlatformUtils } from '@/platform/PlatformUtils';
import { theme } from '@/theme/theme';

let height = 0;

/** Remembers the measured height of the tab bar. */
export function setTabBarHeight(measured: number): void {
  height = measured;
}

/** Room that the tabs take on an iPhone, by the height of its window. */
const TABS: Record<number, number> = { 780: 26, 844: 26, 926: 26, 874: 41, 956: 41 };

/** Height that remains for a full-screen banner. The window includes the status bar. */
export function getFullHeightBannerAvailableHeight(): number {
  const { height: whole } = theme.viewport;
  return whole - (PlatformUtils.isIOS() ? (TABS[whole] ?? 38) : height);
}
