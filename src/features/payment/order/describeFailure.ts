import { ConfigHelper } from '@/config/ConfigHelper';
import { STALE_CART } from '@/features/cart/missingCart';
import { instalmentLimitCodes, PaymentFailureCode } from '@/features/orders/paymentFailures';
import { isCashWay, wayCodes } from '@/features/orders/waysToPay';
import { I18nService } from '@/i18n/I18nService';
import { displayAmount } from '@/utils/money';
import type { Checkout } from '../checkout/Checkout';
import type { Ending } from './endOfPayment';
import type { EndedOrder } from './orderOutcome';

const { t } = I18nService;

export interface Problem {
  title: string;
  description: string;
}

/** Another phone, or the end of an offer, has changed the price. `wasAtBank`: the bank may have taken the amount. */
export const basketChangedProblem = (wasAtBank = false): Problem => ({
  title: t('checkOut:basketHasChanged'),
  description: wasAtBank ? t('checkOut:amountComesBack') : t('checkOut:checkItemsAndTotal'),
});

/** The reason why the order failed, as shoppers read it. */
export function describeFailure(code: string, checkout: Checkout | null, wasAtBank = false): Problem {
  if (!code) return { title: t('checkOut:notPlaced'), description: t('checkOut:ordersStillThere') };
  if (code === STALE_CART) return basketChangedProblem(wasAtBank);
  const currency = ConfigHelper.getLocalisedCurrencyCode();
  const isTabbyLimit = instalmentLimitCodes.includes(code);
  const isCashLimit = code === 'COD_THRESHOLD_EXCEEDED';
  const limitedWay = checkout?.ways.find((way) =>
    isTabbyLimit ? way.code === wayCodes.TABBY_INSTALLMENT : isCashLimit && isCashWay(way.code),
  );
  // Not every back end names its limits.
  if (limitedWay?.threshold) {
    const { lowerThreshold = 0, threshold } = limitedWay;
    const [lower, upper] = [lowerThreshold, threshold].map((limit) => displayAmount(limit));
    const description = isTabbyLimit
      ? t('checkOut:tabby_threshold', { currency, currency2: currency, lower, upper })
      : t('checkOut:codThresholdExceeds', { thresholdValue: upper, currency });
    return { title: '', description };
  }
  const { title, description } = ConfigHelper.getPaymentErrorMessages(code);
  return {
    title: title || t('checkOut:paymentFailed'),
    description:
      description ||
      ConfigHelper.getApiErrorMessagesByError(code) ||
      // A single word is a code. Shoppers read the back end's own sentences.
      (code.includes(' ') ? code : t('checkOut:tryOtherWay')),
  };
}

/** Codes that name no reason. */
const GENERAL_CODES = ['', STALE_CART, PaymentFailureCode.PaymentGeneralError];

/** Why an order was refused whose total has changed: that is the likely reason where the code names none. */
export function describeRefusalAndNewTotal(
  code: string,
  { title, description }: Problem,
  wasAtBank: boolean,
): Problem {
  if (GENERAL_CODES.includes(code) || description === t('checkOut:tryOtherWay'))
    return basketChangedProblem(wasAtBank);
  return { title, description: `${description} ${t('checkOut:totalHasChanged')}` };
}

/** Keys of the texts for endings without a code. */
const REASONS: Partial<Record<Ending, 'noOrderYet' | 'notConfirmed' | 'basketGone'>> = {
  noOrder: 'noOrderYet',
  unconfirmed: 'notConfirmed',
  cancelled: 'notConfirmed',
  basketGone: 'basketGone',
};

/**
 * The reason why there is no order, or none that is known to be paid. Without `checkout`, the goods may be in a cart that
 * waits for that payment, so nothing says that they can be ordered.
 */
export function describeEnding(
  { kind, code = '' }: EndedOrder,
  checkout: Checkout | null,
  wasAtBank = false,
): Problem {
  const reason = REASONS[kind];
  if (!reason) return describeFailure(code, checkout, wasAtBank);
  const description = t(`checkOut:${reason}Text`);
  const isPayable = kind === 'unconfirmed' && checkout !== null;
  return {
    title: t(`checkOut:${reason}`),
    description: isPayable ? `${description} ${t('checkOut:notPaidYet')}` : description,
  };
}
