import { Dimensions } from 'react-native';
import { PlatformUtils } from '@/platform/PlatformUtils';
import { isHybris } from '@/root';
import { revampBannerWidth } from './layout';

/** The two roots name the window's height differently. */
const heights = isHybris
  ? { iPhone14: [932, 852], lowTabs: [844, 926, 780], lowTabsAndroid: 8 }
  : { iPhone14: [932, 926, 852], lowTabs: [780], lowTabsAndroid: 0 };

/** The window at the start. Phones are recognised by its height. */
export function buildViewport() {
  const { width, height } = Dimensions.get('window');
  const isIOS = PlatformUtils.isIOS();
  const isHigh = (...known: number[]) => known.includes(height);
  return {
    width,
    height,
    dividerWidth: width - 40,
    dividerHeight: 1,
    dividerWidthNotificationCard: width - 60,
    layoutBottomiPhone12: isIOS ? (isHigh(...heights.lowTabs) ? 20 : 0) : heights.lowTabsAndroid,
    tabBarBottomMargin: isIOS && isHigh(932, 852, 956, 874) ? 30 : 0,
    revampBannerWidth: revampBannerWidth(),
    iphone: isHigh(844, 852, 780),
    iPhone12: isHigh(844, 926, 780),
    iPhone13: isHigh(844, 926),
    iPhone14: isHigh(...heights.iPhone14),
    iPhone16: isHigh(956, 874),
  };
}
