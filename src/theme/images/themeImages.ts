import { currentThemeId, type ThemeId } from '@/config/conceptThemes';
import { isHybris } from '@/root';
import type { Picture } from './Picture';
import { pictureAt } from './pictures';

/** Files of the concept's own pictures, by what they show. */
interface ImageNames {
  emptyBasket: string;
  /** Delivery by the shop's own vans. */
  largeItemIcon?: string;
  /** Delivery of everything else. */
  parcelIcon?: string;
}

const emptyBasket = 'emptyBasket';
const legacy = { emptyBasket, largeItemIcon: 'gmds-icon-forLegacy', parcelIcon: 'ngmds-icon' };
const fashion = { ...legacy, parcelIcon: 'ngmds-icon-forLegacy' };

export const imageSets: Partial<Record<ThemeId, ImageNames>> & { legacy: ImageNames } = {
  pw_theme: { ...fashion, largeItemIcon: 'gmds-icon-forPW' },
  tl_theme: { ...fashion, largeItemIcon: 'gmds-icon-forTL' },
  rz_theme: fashion,
  zento_theme: fashion,
  dv_theme: { ...legacy, emptyBasket: 'dv-rebrand-emptyBasket' },
  ...(isHybris && { ob_theme: { emptyBasket }, fk_theme: { emptyBasket } }),
  legacy,
};

/** The concept's own picture of something, if it has one. */
export function themePicture(key: keyof ImageNames): Picture | undefined {
  const name = (imageSets[currentThemeId()] ?? imageSets.legacy)[key];
  return name ? pictureAt(`img/${name}`) : undefined;
}
