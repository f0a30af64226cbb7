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

/** Marks beside the facts of a product: how it comes, how it is paid, whether it can go back. */
const productFacts = {
  productUSPDelivery: 'product_delivery_pw',
  productUSPEmi: 'product_emi_pw',
  productUSPReturn: 'product_return_pw',
  productUSPNONReturn: 'product_non_return_pw',
  productUSPCod: 'product_cod_pw',
};

export const pw_image: ImageNames = {
  components: { ...signs, ...deliveries.pellan, ...assembly, ...legacyButtons, ...productFacts },
};
export const tl_image: ImageNames = {
  components: {
    ...signs,
    ...deliveries.tillo,
    ...assembly,
    ...productFacts,
    atc_icon: 'atc_tl',
    atc_icon_revamp: 'atc_tl_revamp',
    atc_success: 'legacy_atc_success',
    atc_failure: 'zento_atc_failure',
    wishlist_empty: 'wishlist_empty_tl',
    wishlist_empty_revamp: 'wishlist_empty_tl_revamp',
    wishlist_filled: 'wishlist_tl',
    wishlist_filled_revamp: 'wishlist_tl_revamp',
  },
};
export const kv_image: ImageNames = {
  components: {
    ...signs,
    ...deliveries.korvi,
    ...korviAssembly,
    ...legacyButtons,
    atc_icon: 'atc_home',
    atc_failure: 'dv_atc_failure',
  },
};
export const rz_image: ImageNames = {
  components: {
    ...signs,
    ...deliveries.razzel,
    ...productFacts,
    atc_icon: 'atc_rz',
    atc_success: 'legacy_atc_success',
    atc_failure: 'zento_atc_failure',
    wishlist_empty: 'wishlist_empty_rz',
    wishlist_filled: 'wishlist_rz',
  },
};
export const zento_image: ImageNames = {
  components: {
    ...signs,
    truck: 'truckZento',
    ...deliveries.zento,
    atc_icon: 'atc_zento',
    atc_icon_revamp: 'atc_zento_revamp',
    atc_success: 'zento_atc_success',
    atc_success_revamp: 'zento_atc_success_revamp',
    atc_failure: 'zento_atc_failure',
    wishlist_empty: 'wishlist_empty_zq',
    wishlist_empty_revamp: 'wishlist_empty_zq_revamp',
    wishlist_filled: 'wishlist_zq',
  },
};
export const dv_image: ImageNames = {
  components: {
    ...dovrinSigns,
    ...deliveries.dovrin,
    ...dovrinAssembly,
    atc_icon: 'atc_dv_revamp',
    atc_success: 'dv_atc_success',
    atc_failure: 'dv_atc_failure',
    wishlist_empty: 'wishlist_empty_dv_revamp',
    wishlist_filled: 'wishlist_dv_revamp',
  },
};

/** Voltari shows the legacy pictures. */
export const imageSets: Record<string, ImageNames> & { legacy: ImageNames } = {
  zento_theme: zento_image,
  dv_theme: dv_image,
  kv_theme: kv_image,
  pw_theme: pw_image,
  tl_theme: tl_image,
  rz_theme: rz_image,
  legacy: legacy_image,
};
