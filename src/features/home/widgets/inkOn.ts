import { contrast } from '@/theme/legible';
import { theme } from '@/theme/theme';

const isPlain = (colour: string): boolean => /^#[\da-f]{6}$/i.test(colour);

/** Of letters over a ground that editors chose; nothing where the usual ones can be read. */
export const inkOn = (ground = ''): string | undefined =>
  isPlain(ground) && contrast(ground, theme.colors.white) > 4.5 ? theme.colors.white : undefined;

/** For light letters over a picture that is still to come; nothing where the usual one will do. */
export const groundFor = (ink = ''): string | undefined =>
  isPlain(ink) && contrast(ink, theme.colors.white) < 2 ? theme.colors.gray : undefined;
