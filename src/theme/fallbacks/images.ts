import { isHybris } from '@/root';

/** File names of each concept's pictures, by purpose. */
export interface ImageNames {
  emptyBasket: string;
  /** Delivery by the shop's own vans. */
  furnitureIcon?: string;
  /** Delivery of all the rest. */
  parcelIcon?: string;
}

const emptyBasket = 'emptyBasket';
const legacy = { emptyBasket, furnitureIcon: 'gmds-icon-forLegacy', parcelIcon: 'ngmds-icon' };
const fashion = { ...legacy, parcelIcon: 'ngmds-icon-forLegacy' };

export const imageSets: Record<string, ImageNames> & { legacy: ImageNames } = {
  pw_theme: { ...fashion, furnitureIcon: 'gmds-icon-forPW' },
  tl_theme: { ...fashion, furnitureIcon: 'gmds-icon-forTL' },
  rz_theme: fashion,
  zento_theme: fashion,
  dv_theme: { ...legacy, emptyBasket: 'dv-rebrand-emptyBasket' },
  ...(isHybris && { ob_theme: { emptyBasket }, fk_theme: { emptyBasket } }),
  legacy,
};
