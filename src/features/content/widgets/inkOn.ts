import { contrast } from '@/theme/legible';
import { theme } from '@/theme/theme';

const isPlain = (colour: string): boolean => /^#[\da-f]{6}$/i.test(colour);

/** Letter colour that can be read on the editors' ground; nothing where the usual one can. */
export const inkOn = (ground = ''): string | undefined =>
  isPlain(ground) && contrast(ground, theme.colors.white) > 4.5 ? theme.colors.white : undefined;

/** Ground for light letters until the picture has loaded; nothing where the usual one will do. */
export const loadingGround = (ink = ''): string | undefined =>
  isPlain(ink) && contrast(ink, theme.colors.white) < 2 ? theme.colors.gray : undefined;
