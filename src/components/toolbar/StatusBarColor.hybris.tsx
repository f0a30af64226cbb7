/*
 * Draws the strip behind the status bar in one of three ways, chosen by SystemBarFacts.coversApp
 * and then by platform. Two of them hold a SystemBar in the strip's colour; the last is a bare
 * view with a height from StatusBarHeightManager.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { ConfigHelper } from '@/config/ConfigHelper';
import { PlatformUtils } from '@/platform/PlatformUtils';
import { SystemBar, SystemBarFacts } from '@/platform/SystemBar';
import { theme } from '@/theme/theme';
import { useInsets } from '../base/useInsets';
import type { StatusBarColorProps } from './StatusBarColorProps';
import { StatusBarHeightManager } from './StatusBarHeightManager';

function Strip({
  barColor = ConfigHelper.isThemeSupport ? theme.colors.white : theme.colors.snow,
  barStyle = 'dark-content',
  hidden = false,
  animated = false,
  showHideTransition = 'fade',
}: StatusBarColorProps) {
  const { top } = useInsets();
  const bar = { color: barColor, barStyle, hidden, animated, showHideTransition };
  // Here the top inset alone gives the strip its height.
  if (!SystemBarFacts.coversApp) {
    return (
      <View style={{ backgroundColor: barColor, height: top }}>
        <SystemBar {...bar} />
      </View>
    );
  }
  // This view sets no height, so it is as high as its content.
  if (PlatformUtils.isAndroid()) {
    return (
      <View style={{ backgroundColor: barColor }}>
        <SystemBar {...bar} />
      </View>
    );
  }
  // The height is read while drawing, so a later measurement shows at the next render.
  return <View style={{ backgroundColor: barColor, height: StatusBarHeightManager().statusBarHeight() }} />;
}

/** The first thing of every screen: its own colour behind the status bar. */
export const StatusBarColor = memo(Strip);
export default StatusBarColor;
