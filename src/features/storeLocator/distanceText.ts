import { I18nService } from '@/i18n/I18nService';

const { t } = I18nService;

/** "350m", "2.4km", "18km": the longer, the less exact. */
export function distanceText(kilometres: number | undefined): string {
  if (kilometres === undefined || !Number.isFinite(kilometres)) return '';
  if (kilometres < 0.975) {
    return t('common:metres', { distance: Math.max(50, Math.round(kilometres * 20) * 50) });
  }
  return t('common:kilometres', {
    distance: kilometres < 9.95 ? kilometres.toFixed(1) : Math.round(kilometres),
  });
}
