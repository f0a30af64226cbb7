/*
 * Works out a header's colours from the theme's status bar colour, which becomes the ground only
 * if it is dark enough against white. The ink is then chosen to suit that ground, and the quiet
 * and pressed colours follow it on a dark one.
 */
import { isHybris } from '@/root';
import { ColorUtils } from '@/theme/ColorUtils';
import { contrast } from '@/theme/legible';
import { ThemeService } from '@/theme/ThemeService';
import { theme } from '@/theme/theme';

/** Colours of a screen's header. One shop's header is as dark as its status bar. */
export function barLook(): Record<'ground' | 'ink' | 'quiet' | 'pressed', string> {
  const { jaguar, white, gray } = theme.colors;
  const strip = isHybris ? undefined : ThemeService.componentColor('common:statusBarColor');
  const isDark = strip !== undefined && contrast(strip, white) > 4.5;
  const ground = isDark ? strip : white;
  const own = ThemeService.componentColor('common:navBarTextColor');
  const isRead = own !== undefined && contrast(own, ground) > 4.5;
  // The theme's own ink must exceed a contrast of 4.5 with the ground. If it has 3 on a dark
  // ground, the ink is white.
  const ink = isRead ? own : isDark ? white : jaguar;
  return {
    ground,
    ink,
    quiet: isDark ? ink : gray,
    pressed: isDark ? ink : ColorUtils.getPrimaryColor(),
  };
}
