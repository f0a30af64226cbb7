import { ConfigHelper } from '@/config/ConfigHelper';
import {
  getPaymentModeDescription,
  getPaymentModeSubtitle,
  paymentModeTitle,
} from '@/features/orders/payment/modeTexts';
import type { PaymentMode } from '@/features/orders/payment/offeredModes';
import { paymentModes } from '@/features/orders/payment/paymentModes';
import { I18nService } from '@/i18n/I18nService';
import { isHybris } from '@/root';
import { priceText } from '@/utils/priceText';
import type { Checkout } from './Checkout';

const { t } = I18nService;
const { COD, EMI, TABBY, TABBY_INSTALLMENT, TAMARA_INSTALLMENTS } = paymentModes;
const PROVIDERS: string[] = [TABBY, TABBY_INSTALLMENT, TAMARA_INSTALLMENTS];
/** Where the provider does not say in how many payments. */
const USUAL = 4;

type Facts = Pick<
  Checkout,
  'total' | 'cashFee' | 'isBarredFromCash' | 'isFromVendors' | 'isCashBlocked' | 'isCollected' | 'isAtPoint'
>;

/** Why an order cannot be paid in cash, or what that costs. */
function cashLine({ enabled, threshold }: PaymentMode, facts: Facts): string {
  if (facts.isCashBlocked) return t('checkOut:currentlyUnavailable');
  if (!isHybris && facts.isBarredFromCash) return t('common:codEligibilityPayment');
  if (enabled) {
    return facts.cashFee > 0
      ? t('checkOut:codApplicableProcessingFee', { amount: priceText(facts.cashFee) })
      : '';
  }
  if (facts.isAtPoint) return t('checkOut:codNotAvailableOnPickupPoints');
  if (facts.isCollected) return t('checkOut:codNotAvailableonCNC');
  if (facts.isBarredFromCash || facts.isFromVendors) return t('checkOut:codNotApplicable');
  return threshold > 0 && facts.total > threshold
    ? t('checkOut:codThreshold', { amount: priceText(threshold) })
    : t('checkOut:currentlyUnavailable');
}

/** An instalment provider takes orders between two amounts. Inside them it may be closed for another reason. */
function limitLine({ lowerThreshold, threshold }: PaymentMode, total: number): string {
  if (total < lowerThreshold) {
    return t('checkOut:payWithTabbyLessMinThresholdError', { amount: priceText(lowerThreshold) });
  }
  return threshold > 0 && total > threshold
    ? t('checkOut:payWithTabbyMoreMaxThresholdError', { amount: priceText(threshold) })
    : t('checkOut:currentlyUnavailable');
}

/** What stands below the name of a way to pay. */
export function modeLine(mode: PaymentMode, facts: Facts): string {
  if (mode.code === COD) return cashLine(mode, facts);
  if (PROVIDERS.includes(mode.code)) {
    return mode.enabled
      ? isHybris
        ? getPaymentModeSubtitle(mode.code)
        : getPaymentModeDescription(mode.code, '', mode.payments || USUAL)
      : limitLine(mode, facts.total);
  }
  if (mode.code === EMI && !mode.enabled && mode.lowerThreshold > 0) {
    return t('checkOut:emiErrorMessage', { amount: priceText(mode.lowerThreshold) });
  }
  if (!mode.enabled) return t('checkOut:currentlyUnavailable');
  // Its name says it all.
  if (mode.code === EMI) return '';
  return getPaymentModeDescription(mode.code, ConfigHelper.getCountryCode());
}

const NAMES: Partial<Record<string, () => string>> = {
  [paymentModes.APPLEPAY]: () => t('checkOut:applePay'),
  [paymentModes.PAYPAL]: () => t('checkOut:paypal'),
  [paymentModes.CREDIT_CARD]: () => ConfigHelper.getPaymentOptionNames().title,
  [paymentModes.DEBIT_CARD]: () => t('common:debitCard'),
  [COD]: () => t('fodel:cashOnDelivery'),
  [EMI]: () => t('checkOut:payInEasyInstallments'),
  [paymentModes.SADAD]: () => t('checkOut:sadad'),
  [paymentModes.NET_BANKING]: () => t('checkOut:netBanking'),
};

export const modeName = ({ code, payments }: Pick<PaymentMode, 'code' | 'payments'>): string =>
  NAMES[code]?.() ?? paymentModeTitle(code, payments || USUAL);
