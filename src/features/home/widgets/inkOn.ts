import { contrast } from '@/theme/legible';
import { theme } from '@/theme/theme';

/** Of letters over a ground that editors chose; nothing where the usual ones can be read. */
export const inkOn = (ground = ''): string | undefined =>
  /^#[\da-f]{6}$/i.test(ground) && contrast(ground, theme.colors.white) > 4.5
    ? theme.colors.white
    : undefined;
