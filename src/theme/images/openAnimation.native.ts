import type { Animation, AnimationName } from './Animation';

const documents: Record<AnimationName, () => Animation> = {
  checkOutDv: () => require('../../assets/animations/checkOutDv.json'),
  checkOutZento: () => require('../../assets/animations/checkOutZento.json'),
  confetti: () => require('../../assets/animations/confetti.json'),
  pulse: () => require('../../assets/animations/pulse.json'),
  wishlist_animation_dv: () => require('../../assets/animations/wishlist_animation_dv.json'),
  wishlist_animation_legacy: () => require('../../assets/animations/wishlist_animation_legacy.json'),
  wishlist_animation_zento: () => require('../../assets/animations/wishlist_animation_zento.json'),
};

export const openAnimation = (name: AnimationName): Animation => documents[name]();
