import { ConfigHelper } from '@/config/ConfigHelper';
import { I18nService } from '@/i18n/I18nService';
import { type Amount, displayAmount } from './money';

export const withCurrency = (value: string): string =>
  I18nService.t('common:displayPrice', { currency: ConfigHelper.getLocalisedCurrencyCode(), value });

/** "AED 1,250" */
export const priceText = (amount: Amount): string => withCurrency(displayAmount(amount));

/** The sign is on the left in both directions. */
const signed =
  (sign: string) =>
  (amount: Amount): string =>
    I18nService.isRTL
      ? withCurrency(`\u2066${sign}${displayAmount(amount)}\u2069`)
      : sign + priceText(amount);

/** A deduction: "−AED 1,250". */
export const lessText = signed('−');
/** An addition: "+AED 1,250". */
export const moreText = signed('+');

/** A range: "AED 249 - 399". The lower price is on the left in both directions. */
export function priceSpan(from: number, to: number): string {
  const ends = [from, to].map((amount) => displayAmount(amount));
  return withCurrency((I18nService.isRTL ? ends.reverse() : ends).join(' - '));
}
