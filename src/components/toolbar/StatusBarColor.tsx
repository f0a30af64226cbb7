/*
 * Draws a strip as high as the top inset and gives SystemBar the same colour. White for the Razzel
 * home page comes before the barColor prop, which comes before the usual colour; the contrast of
 * the result with black then tells SystemBar whether the strip is dark.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { ConfigHelper } from '@/config/ConfigHelper';
import { PlatformUtils } from '@/platform/PlatformUtils';
import { SystemBar } from '@/platform/SystemBar';
import { isHybris } from '@/root';
import { contrast } from '@/theme/legible';
import { theme } from '@/theme/theme';
import { useInsets } from '../base/useInsets';

interface Slices {
  recommendations?: { isRazzelDynamicHomePageEnabled?: boolean };
}

function usualColor(): string {
  const { snow, statusBarColor } = theme.colors;
  // Snow needs both conditions: a Hybris build with theme support still gets statusBarColor.
  return isHybris && !ConfigHelper.isThemeSupport ? snow : statusBarColor;
}

/** Razzel's new home page on Android always has a white bar. */
function useIsAlwaysWhite(): boolean {
  const isRolledOut = useSelector(({ recommendations }: Slices) =>
    Boolean(recommendations?.isRazzelDynamicHomePageEnabled),
  );
  return (
    !isHybris && PlatformUtils.isAndroid() && isRolledOut && ConfigHelper.isRazzelDynamicHomePageEnabled()
  );
}

/** The first element of every screen: colours the phone's status bar, and reserves the space for it. */
export const StatusBarColor = memo(function StatusBarColor({ barColor }: { barColor?: string }) {
  const { top } = useInsets();
  // The hook comes first in the expression, so it runs whether or not barColor is given. An empty
  // barColor falls through to the usual colour.
  const color = useIsAlwaysWhite() ? theme.colors.white : barColor || usualColor();
  const isDark = contrast(color, theme.colors.black) < 4.5;
  return (
    <View style={{ height: top, backgroundColor: color }}>
      <SystemBar color={color} isDark={isDark} />
    </View>
  );
});
