import {
  assembly,
  deliveries,
  dovrinAssembly,
  dovrinSigns,
  type ImageNames,
  korviAssembly,
  legacy_image,
  legacyButtons,
  signs,
} from './ImageNames';

export const pw_image: ImageNames = {
  components: { ...signs, ...deliveries.pellan, ...assembly, ...legacyButtons },
};
export const tl_image: ImageNames = {
  components: { ...signs, ...deliveries.tillo, ...assembly, ...legacyButtons },
};
export const kv_image: ImageNames = {
  components: { ...signs, ...deliveries.korvi, ...korviAssembly, ...legacyButtons, atc_icon: 'atc_home' },
};
export const ob_image: ImageNames = { components: signs };
export const fk_image = ob_image;
export const rz_image: ImageNames = { components: { ...signs, ...deliveries.razzel, ...legacyButtons } };
export const zento_image: ImageNames = {
  components: {
    ...signs,
    truck: 'truckZento',
    ...deliveries.zento,
    atc_icon: 'atc_zento',
    atc_success: 'zento_atc_success',
    wishlist_empty: 'wishlist_empty_zq',
    wishlist_filled: 'wishlist_zq',
  },
};
export const dv_image: ImageNames = {
  components: {
    ...dovrinSigns,
    ...deliveries.dovrin,
    ...dovrinAssembly,
    atc_icon: 'atc_dv',
    atc_success: 'dv_atc_success',
    wishlist_empty: 'wishlist_empty_dv',
    wishlist_filled: 'wishlist_dv',
  },
};

export const imageSets: Record<string, ImageNames> & { legacy: ImageNames } = {
  pw_theme: pw_image,
  tl_theme: tl_image,
  kv_theme: kv_image,
  ob_theme: ob_image,
  fk_theme: fk_image,
  rz_theme: rz_image,
  zento_theme: zento_image,
  dv_theme: dv_image,
  legacy: legacy_image,
};
