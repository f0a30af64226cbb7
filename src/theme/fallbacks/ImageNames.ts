/** From what a screen wants to show to the name of the concept's own picture of it. */
export interface ImageNames {
  /**
   * Partial, since a concept may lack a picture: legacy_image, for one, has no selfAssembly. A
   * lookup can therefore give undefined.
   */
  components: Partial<Record<ImageKey, string>>;
}

export type ImageKey =
  | 'toastImg'
  | 'emptyBasketImg'
  | 'dropDown'
  | 'freeAssembly'
  | 'tick'
  | 'timer'
  | 'androidSlider'
  | 'arrowLeft'
  | 'arrowRight'
  | 'truck'
  | 'furniture'
  | 'furnitureIcon'
  | 'standardShipping'
  | 'ndmsIcon'
  | 'gdmsPopIcon'
  | 'ndmsPopIcon'
  | 'selfAssembly'
  | 'freeAssemblyPDP'
  | 'freeAssembly_arabic'
  | 'atc_icon'
  | 'atc_icon_revamp'
  | 'atc_success'
  | 'atc_success_revamp'
  | 'atc_failure'
  | 'wishlist_empty'
  | 'wishlist_empty_revamp'
  | 'wishlist_filled'
  | 'wishlist_filled_revamp'
  | 'productUSPDelivery'
  | 'productUSPEmi'
  | 'productUSPReturn'
  | 'productUSPNONReturn'
  | 'productUSPCod';

/**
 * Left without the type ImageNames so that its exact keys stay known; dovrinSigns is checked
 * against them.
 */
export const signs = {
  toastImg: 'toast',
  emptyBasketImg: 'empty_basket',
  dropDown: 'dropDown',
  freeAssembly: 'freeAssembly',
  tick: 'tick',
  timer: 'timer',
  androidSlider: 'android_slider',
  arrowLeft: 'arrow_left',
  arrowRight: 'arrow_right',
  truck: 'truckLegacy',
};

/**
 * The type demands the same keys as signs, so a sign added there must get a name here too before
 * the code compiles.
 */
export const dovrinSigns: typeof signs = {
  toastImg: 'dv_toast',
  emptyBasketImg: 'dv_empty_basket',
  dropDown: 'dv_dropDown',
  freeAssembly: 'dv_freeAssembly',
  tick: 'dv_tick',
  timer: 'dv_timer',
  androidSlider: 'dv_android_slider',
  arrowLeft: 'dv_arrow_left',
  arrowRight: 'dv_arrow_right',
  truck: 'truckDV',
};

/**
 * The furniture pictures of concepts without a full set of their own. It is spread first in
 * deliveries, so a later key can replace one name: korvi gets 'furnitureForKV' but keeps
 * 'gmds-icon-forLegacy' as its furnitureIcon. Pellan and tillo name all three themselves and don't
 * spread it.
 */
const furniture = {
  furniture: 'furnitureLegacy',
  furnitureIcon: 'gmds-icon-forLegacy',
  gdmsPopIcon: 'gmds-popUpIcon-forLegacy',
};

/** Delivery by the shop's own vans, for furniture ("gmds") and for all the rest ("ngmds"). */
export const deliveries = {
  legacy: {
    ...furniture,
    standardShipping: 'standardForDV',
    ndmsIcon: 'ngmds-icon',
    ndmsPopIcon: 'ngmds-popUpIcon-forLegacy',
  },
  dovrin: {
    ...furniture,
    standardShipping: 'standardForDV',
    ndmsIcon: 'ngmds-icon',
    ndmsPopIcon: 'ngmds-popUpIcon',
  },
  zento: {
    ...furniture,
    standardShipping: 'standardForDV',
    ndmsIcon: 'ngmds-icon-forLegacy',
    ndmsPopIcon: 'ngmds-popUpIcon-forLegacy',
  },
  razzel: {
    ...furniture,
    standardShipping: 'standardForKV',
    ndmsIcon: 'ngmds-icon-forLegacy',
    ndmsPopIcon: 'ngmds-popUpIcon-forLegacy',
  },
  korvi: {
    ...furniture,
    furniture: 'furnitureForKV',
    standardShipping: 'standardForKV',
    ndmsIcon: 'ngmds-icon',
    ndmsPopIcon: 'ngmds-popUpIcon',
  },
  // The misspelt name is the picture's own.
  pellan: {
    furniture: 'furnitureForPW',
    furnitureIcon: 'gmds-icon-forPW',
    gdmsPopIcon: 'gmds-popUpCcon-forPW',
    standardShipping: 'standardForKV',
    ndmsIcon: 'ngmds-icon-forLegacy',
    ndmsPopIcon: 'ngmds-popUpIcon-forLegacy',
  },
  tillo: {
    furniture: 'furnitureForTL',
    furnitureIcon: 'gmds-icon-forTL',
    gdmsPopIcon: 'gmds-popUpIcon-forTL',
    standardShipping: 'standardForKV',
    ndmsIcon: 'ngmds-icon-forLegacy',
    ndmsPopIcon: 'ngmds-popUpIcon-forLegacy',
  },
};

/**
 * Has no Arabic variant; a set that needs one takes it from dovrinAssembly or korviAssembly.
 */
export const assembly = { selfAssembly: 'selfAssembly', freeAssemblyPDP: 'freeAssemblyPDP' };
/**
 * Written out rather than spread from assembly, as only selfAssembly is the same in both.
 */
export const korviAssembly = {
  selfAssembly: 'selfAssembly',
  freeAssemblyPDP: 'kv_freeAssembly',
  freeAssembly_arabic: 'kv_freeAssembly_arabic',
};
/**
 * The common pictures plus an Arabic one for free assembly.
 */
export const dovrinAssembly = { ...assembly, freeAssembly_arabic: 'freeAssembly_arabic' };

/** Add to basket and favourites where a concept has no pictures of its own. */
export const legacyButtons = {
  atc_icon: 'atc_fashion',
  atc_success: 'legacy_atc_success',
  wishlist_empty: 'wishlist_empty_legacy',
  wishlist_filled: 'wishlist_legacy',
};

/**
 * The three parts have no key in common, so their order doesn't matter here. TypeScript doesn't
 * look for unknown keys in spread objects: a misspelt key in one of the parts would compile and
 * its picture would simply not be found under the right key.
 */
export const legacy_image: ImageNames = {
  components: { ...signs, ...deliveries.legacy, ...legacyButtons },
};
