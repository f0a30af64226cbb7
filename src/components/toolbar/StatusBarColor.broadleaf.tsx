/*
 * Draws the strip behind the status bar and hands its colour on to SystemBar. The colour is the
 * barColor prop or else the theme's component colour, and its contrast with black picks the text
 * style unless the caller gives one. The Razzel home page on Android gets a plain white strip
 * instead, drawn without SystemBar.
 */
import { memo, useEffect } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { ConfigHelper } from '@/config/ConfigHelper';
import { PlatformUtils } from '@/platform/PlatformUtils';
import { SystemBar, SystemBarFacts } from '@/platform/SystemBar';
import { contrast } from '@/theme/legible';
import { ThemeService } from '@/theme/ThemeService';
import { theme } from '@/theme/theme';
import { useInsets } from '../base/useInsets';
import { getStatusBarHeight } from './getStatusBarHeight';
import type { StatusBarColorProps } from './StatusBarColorProps';

interface Slices {
  recommendations?: { isRazzelDynamicHomePageEnabled?: boolean };
}

function useIsRazzelHome(): boolean {
  const isRolledOut = useSelector(({ recommendations }: Slices) =>
    Boolean(recommendations?.isRazzelDynamicHomePageEnabled),
  );
  return isRolledOut && ConfigHelper.isRazzelDynamicHomePageEnabled();
}

/** The first thing of every screen: its own colour behind the status bar. */
export function StatusBarColor({
  barColor,
  barStyle,
  hidden = false,
  animated = false,
  showHideTransition = 'fade',
  translucent = false,
}: StatusBarColorProps) {
  const color = barColor || ThemeService.componentColor('common:statusBarColor');
  // Under 4.5 the colour counts as dark, and the bar falls back to 'light-content'.
  const isDark = contrast(color ?? '', theme.colors.black) < 4.5;
  const { top } = useInsets();
  const isAndroid = PlatformUtils.isAndroid();
  // The hook stands before the platform check, because && would skip it otherwise and hooks must
  // run in every render.
  const isRazzelHome = useIsRazzelHome() && isAndroid;

  // Without a dependency list this runs after each render of the strip. It stands above the early
  // return to keep the order of hooks.
  useEffect(() => {
    if (isAndroid && !isRazzelHome) SystemBarFacts.setTranslucent(translucent);
  });

  if (isRazzelHome) {
    return <View style={{ height: SystemBarFacts.height(), backgroundColor: theme.colors.white }} />;
  }
  const height = SystemBarFacts.coversApp && !isAndroid ? getStatusBarHeight() : top;
  return (
    <View style={{ height, backgroundColor: color }}>
      <SystemBar
        {...{ color, hidden, animated, showHideTransition }}
        barStyle={barStyle ?? (isDark ? 'light-content' : 'dark-content')}
      />
    </View>
  );
}

/** Keeps its look until the colour or the translucency changes. */
export default memo(
  StatusBarColor,
  (before, now) => before.barColor === now.barColor && before.translucent === now.translucent,
);
