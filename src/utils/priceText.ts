import { ConfigHelper } from '@/config/ConfigHelper';
import { I18nService } from '@/i18n/I18nService';
import { type Amount, displayAmount } from './money';

export const withCurrency = (value: string): string =>
  I18nService.t('common:displayPrice', { currency: ConfigHelper.getLocalisedCurrencyCode(), value });

/** "AED 1,250" */
export const priceText = (amount: Amount): string => withCurrency(displayAmount(amount));

/** The sign stands on the left in both directions. */
const signed =
  (sign: string) =>
  (amount: Amount): string =>
    I18nService.isRTL
      ? withCurrency(`\u2066${sign}${displayAmount(amount)}\u2069`)
      : sign + priceText(amount);

/** "−AED 1,250", what is taken off. */
export const lessText = signed('−');
/** "+AED 1,250", what is added. */
export const moreText = signed('+');

/** "AED 249 - 399"; the lower one stands left in both directions. */
export function priceSpan(from: number, to: number): string {
  const ends = [from, to].map((amount) => displayAmount(amount));
  return withCurrency((I18nService.isRTL ? ends.reverse() : ends).join(' - '));
}
