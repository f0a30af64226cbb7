import { contrast } from '@/theme/legible';
import { theme } from '@/theme/theme';

/** Colours of a screen's header. One shop's header is as dark as its status bar. */
export function barDesign(): Record<'ground' | 'ink' | 'quiet', string> {
  const { gray, navBarTextColor: ink, statusBarColor: ground, white } = theme.colors;
  const isDark = contrast(ground, white) > 4.5;
  return { ground, ink, quiet: isDark ? ink : gray };
}
