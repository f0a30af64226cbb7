import { I18nService } from '@/i18n/I18nService';

/** In whole kilometres; nothing where nobody knows from where. */
export const distanceText = (metres?: number): string =>
  metres === undefined ? '' : I18nService.t('common:kilometres', { distance: Math.round(metres / 1000) });
