import { I18nService } from '@/i18n/I18nService';

const { t } = I18nService;

/** Before and after the shopper has confirmed an order that is paid on delivery. */
const CASH_TEXTS = {
  nextDay: [
    'checkOut:codNextDayDeliveryInfoMessageBeforeConfirmation',
    'checkOut:codNextDayDeliveryInfoMessageAfterConfirmation',
  ],
  sameDay: [
    'checkOut:codSameDayDeliveryInfoMessageBeforeConfirmation',
    'checkOut:codSameDayDeliveryInfoMessageAfterConfirmation',
  ],
  any: [
    'checkOut:codGenericDeliveryInfoMessageBeforeConfirmation',
    'checkOut:codGenericDeliveryInfoMessageAfterConfirmation',
  ],
} as const;

/** When an order comes, for those who have just placed it. */
export const OrderDeliveryMessage = {
  deliveryMessageSuffixFor(
    estimate: string,
    isNextDay: boolean,
    isSameDay: boolean,
    fallback: string,
  ): string {
    if (isNextDay && !isSameDay) return t('checkOut:nextBusinessDay');
    if (isSameDay && !isNextDay) return t('checkOut:today');
    return estimate === '' ? fallback : t('checkOut:genericBusinessDays', { estimate });
  },
  codDeliveryMessageBeforeAfterOtpVerificationFor(
    isNextDay: boolean,
    isSameDay: boolean,
    isBeforeConfirmation: boolean,
  ): string {
    const texts = CASH_TEXTS[isNextDay ? 'nextDay' : isSameDay ? 'sameDay' : 'any'];
    return t(texts[isBeforeConfirmation ? 0 : 1]);
  },
};
