import { I18nManager } from 'react-native';

export const LayoutDirection = {
  isRTL: I18nManager.isRTL,
  /** Takes effect at the next start. */
  force(isRTL: boolean): void {
    // Otherwise an Arabic phone would mirror the English app.
    I18nManager.allowRTL(isRTL);
    I18nManager.forceRTL(isRTL);
  },
};
