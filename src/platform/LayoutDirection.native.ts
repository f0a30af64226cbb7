import { I18nManager } from 'react-native';

/** A forced direction takes effect at the next start. */
export const LayoutDirection = {
  isRTL: I18nManager.isRTL,
  allowRTL: (allow: boolean): void => I18nManager.allowRTL(allow),
  forceRTL: (force: boolean): void => I18nManager.forceRTL(force),
};
