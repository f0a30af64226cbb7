import { processColor } from 'react-native';
import { contrast } from '@/theme/legible';
import { theme } from '@/theme/theme';

/** Contrast to white of a colour in any form that editors may write: "#000", "black", "rgb(0, 0, 0)". */
function contrastToWhite(colour: string): number | undefined {
  const value = processColor(colour);
  const isSolid = typeof value === 'number' && value >>> 24 > 127;
  if (!isSolid) return undefined;
  return contrast(`#${(value & 0xffffff).toString(16).padStart(6, '0')}`, theme.colors.white);
}

/** Letter colour that can be read on the editors' ground; nothing where the usual one can. */
export const inkOn = (ground = ''): string | undefined =>
  (contrastToWhite(ground) ?? 1) > 4.5 ? theme.colors.white : undefined;

/** Ground for light letters until the picture has loaded; nothing where the usual one will do. */
export const loadingGround = (ink = ''): string | undefined =>
  (contrastToWhite(ink) ?? 21) < 2 ? theme.colors.gray : undefined;
