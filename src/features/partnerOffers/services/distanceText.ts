import { I18nService } from '@/i18n/I18nService';

/** Distance in whole kilometres; empty when it is unknown. */
export const distanceText = (metres?: number): string =>
  metres === undefined ? '' : I18nService.t('common:kilometres', { distance: Math.round(metres / 1000) });
