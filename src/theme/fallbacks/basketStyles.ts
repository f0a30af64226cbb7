import type { ImageStyle, ViewStyle } from 'react-native';
import { palette } from '../palette';
import type { Character } from './characters';

/** The way to free delivery, and the notification screen's own sign. */
export function basketStyles({ primary, soft, success }: Character) {
  const bar: ViewStyle = {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 16,
    paddingVertical: 10,
    backgroundColor: palette.white,
  };
  const threshold: ImageStyle = { width: 32, height: 32, resizeMode: 'contain' };
  // The van drives to the end of the bar, which is on the left in Arabic.
  const mirrored: ImageStyle = { ...threshold, transform: [{ scaleX: -1 }] };
  return {
    progressBarContainer: { height: 6, borderRadius: 3, overflow: 'hidden' } as ViewStyle,
    outerProgressBar: { backgroundColor: soft } as ViewStyle,
    innerProgressBar: { backgroundColor: success, color: success },
    basketBarContainerAnEn: bar,
    basketBarContainerAnAr: bar,
    basketBarContainerIOSEn: bar,
    basketBarContainerIOSAr: bar,
    thresholdImageAnEn: threshold,
    thresholdImageAnAr: mirrored,
    thresholdImageiOSEn: threshold,
    thresholdImageiOSAr: mirrored,
    navToolbarLogo: { width: 124, height: 30, resizeMode: 'contain', marginVertical: 12 } as ImageStyle,
    notificationScreen: { settingIconColor: primary },
  };
}
