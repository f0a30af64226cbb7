import type { Animation, AnimationName } from './Animation';

const documents: Record<AnimationName, () => Animation> = {
  confetti: () => require('../../assets/animations/confetti.json'),
  pulse: () => require('../../assets/animations/pulse.json'),
};

export const openAnimation = (name: AnimationName): Animation => documents[name]();
