import { I18nService } from '@/i18n/I18nService';

/** The time left to order for a promised delivery; empty when none is known. */
export function orderWithinText(minutesLeft: number): string {
  const [hours, minutes] = [Math.floor(minutesLeft / 60), minutesLeft % 60];
  if (hours > 0 && minutes > 0) {
    return I18nService.t('checkOut:ifYouOrderWithinHoursAndMinutes', { hours, minutes });
  }
  if (hours > 0) return I18nService.t('checkOut:ifYouOrderWithinHours', { hours });
  return minutes > 0 ? I18nService.t('checkOut:ifYouOrderWithinMinutes', { minutes }) : '';
}
