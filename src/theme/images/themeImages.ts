import { isHybris } from '@/root';
import type { Animation, AnimationName } from './Animation';
import { openAnimation } from './openAnimation';
import type { Picture } from './Picture';
import { pictureAt } from './pictures';

/** Names that the themes' tables give, and the pictures behind them. Other names are their files' own. */
const signs: Record<string, string> = {
  dv_toast: 'dv-rebrand-circular-tick',
  toast: 'tick',
  dv_empty_basket: 'dv-rebrand-emptyBasket',
  empty_basket: 'emptyBasket',
  dv_dropDown: 'dv_rebrand_dropdown',
  dropDown: 'dropdown',
  dv_freeAssembly: 'freeAssembly_green',
  freeAssembly: 'freeAssembly',
  dv_tick: 'dv-rebrand-check',
  tick: 'check_green',
  dv_timer: 'timer_icon_green',
  timer: 'timer_icon',
  dv_android_slider: 'dv_rebrand_rounded',
  android_slider: 'rounded',
  dv_arrow_left: 'dv_rebrand_arrow_blue_left_icon',
  arrow_left: 'arrow_blue_left_icon',
  dv_arrow_right: 'dv_rebrand_arrow_blue_iocn',
  arrow_right: 'arrow_blue_iocn',
  truckDV: 'truckDV.gif',
  truckZento: 'truckZento.gif',
  truckLegacy: 'truckPW.gif',
  selfAssembly: 'selfAssembly',
  freeAssemblyPDP: 'freeAssemblyPDP',
  kv_freeAssembly: 'kv_freeAssembly',
  freeAssembly_arabic: 'freeAssembly_arabic',
  kv_freeAssembly_arabic: 'kv_freeAssembly_arabic',
};

const animations: Record<string, AnimationName> = {
  checkOutDv: 'checkOutDv',
  checkOutZento: 'checkOutZento',
  checkOutLegacy: 'checkOutZento',
  confetti: 'confetti',
};

const hearts: Record<string, string> = {
  wishlist_zq: 'zq_wishlist',
  wishlist_dv: 'dv_wishlist',
  wishlist_legacy: 'legacy_wishlist',
  wishlist_empty_zq: 'zq_wishlist_empty',
  wishlist_empty_dv: 'dv_wishlist_empty',
  wishlist_empty_legacy: 'legacy_wishlist_empty',
  ...(!isHybris && {
    wishlist_empty_zq_revamp: 'zq_wishlist_empty_revamp',
    wishlist_dv_revamp: 'dv_wishlist_revamp',
    wishlist_empty_dv_revamp: 'dv_wishlist_empty_revamp',
    wishlist_tl: 'tl_wishlist_filled',
    wishlist_empty_tl: 'tl_wishlist',
    wishlist_tl_revamp: 'tl_wishlist_filled_revamp',
    wishlist_empty_tl_revamp: 'tl_wishlist_empty_revamp',
    wishlist_rz: 'rz_wishlist_filled',
    wishlist_empty_rz: 'rz_wishlist',
  }),
};

const heartAnimations: Record<string, AnimationName> = {
  wishlist_animation_dv: 'wishlist_animation_dv',
  wishlist_animation_zento: 'wishlist_animation_zento',
  wishlist_animation_legacy: 'wishlist_animation_legacy',
};

type Name = string | null | undefined;

const own = <Value>(table: Record<string, Value>, name: Name): Value | undefined =>
  name && Object.hasOwn(table, name) ? table[name] : undefined;

function pictureOf(table: Record<string, string>, name: Name): Picture | null {
  const file = own(table, name);
  return (file && pictureAt(`img/${file}`)) || null;
}

function animationOf(table: Record<string, AnimationName>, name: Name): Animation | null {
  const file = own(table, name);
  return file ? openAnimation(file) : null;
}

const startingWith =
  (beginnings: RegExp) =>
  (name: Name): Picture | null =>
    (name && beginnings.test(name) && pictureAt(`img/${name}`)) || null;

// Each takes a name from the theme's table of picture names. One it does not know has no picture.
export const getThemePicture = (name: Name): Picture | null => pictureOf(signs, name);
export const getThemeImage = (name: Name): Picture | Animation | null =>
  getThemePicture(name) ?? animationOf(animations, name);
export const getWishlistPicture = (name: Name): Picture | null => pictureOf(hearts, name);
export const getWishlistThemeImage = (name: Name): Picture | Animation | null =>
  getWishlistPicture(name) ?? animationOf(heartAnimations, name);
export const getAtcThemeImage = startingWith(/^atc_|_atc_/);
export const getFreeShippingThemeImage = startingWith(/^n?gmds-|^furniture|^standardFor/);
export const getInStoreThemeImage = startingWith(/^inStoreEmpty_/);

/** Marks a product on a banner. */
export const getImageHotspotLottie = (): Animation => openAnimation('pulse');
