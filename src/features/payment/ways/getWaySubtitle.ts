import { ConfigHelper } from '@/config/ConfigHelper';
import { isCashWay, wayCodes, wayLine, wayName, wayOf } from '@/features/orders/waysToPay';
import { I18nService } from '@/i18n/I18nService';
import { isHybris } from '@/root';
import { priceText } from '@/utils/priceText';
import type { Checkout, OfferedWay } from '../checkout/Checkout';

const { t } = I18nService;
const { EMI, CREDIT_CARD } = wayCodes;

type Facts = Pick<Checkout, 'total' | 'orderValue' | 'cashFee'> & Partial<Checkout>;

/** The reason why cash isn't possible, or its fee. */
function describeCash({ enabled, threshold }: OfferedWay, checkout: Facts): string {
  if (checkout.isCashBlocked) return t('checkOut:currentlyUnavailable');
  if (!isHybris && checkout.isBarredFromCash) return t('common:codEligibilityPayment');
  if (enabled) {
    return checkout.cashFee > 0
      ? t('checkOut:codApplicableProcessingFee', { amount: priceText(checkout.cashFee) })
      : '';
  }
  if (checkout.isCashlessPoint) return t('checkOut:codNotAvailableOnPickupPoints');
  if (checkout.isCollected) return t('checkOut:codNotAvailableonCNC');
  if (checkout.isBarredFromCash || checkout.isFromVendors) return t('checkOut:codNotApplicable');
  return threshold > 0 && checkout.orderValue > threshold
    ? t('checkOut:codThreshold', { amount: priceText(threshold) })
    : t('checkOut:currentlyUnavailable');
}

/** Instalments are for amounts between two limits. Even then they may be unavailable for another reason. */
function explainUnavailability({ lowerThreshold, threshold }: OfferedWay, { total, orderValue }: Facts) {
  // Only what gift cards and credit leave to pay is split, and no fee for cash.
  const rest = Math.min(total, orderValue);
  if (rest < lowerThreshold) {
    return t('checkOut:emiErrorMessage', { amount: priceText(lowerThreshold) });
  }
  return threshold > 0 && rest > threshold
    ? t('checkOut:payWithTabbyMoreMaxThresholdError', { amount: priceText(threshold) })
    : t('checkOut:currentlyUnavailable');
}

/** Text below the name of a way to pay. */
export function getWaySubtitle(way: OfferedWay, checkout: Facts): string {
  if (isCashWay(way.code)) return describeCash(way, checkout);
  if (way.enabled) return wayLine(way.code, way.payments);
  return way.code === EMI || wayOf(way.code)?.kind === 'instalments'
    ? explainUnavailability(way, checkout)
    : t('checkOut:currentlyUnavailable');
}

export const getOfferedName = ({ code, payments, name = '' }: OfferedWay): string =>
  code === CREDIT_CARD ? ConfigHelper.getPaymentOptionNames().title : wayName(code, payments) || name;
