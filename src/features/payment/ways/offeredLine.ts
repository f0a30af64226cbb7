import { ConfigHelper } from '@/config/ConfigHelper';
import { wayCodes, wayLine, wayName, wayOf } from '@/features/orders/waysToPay';
import { I18nService } from '@/i18n/I18nService';
import { isHybris } from '@/root';
import { priceText } from '@/utils/priceText';
import type { Checkout } from '../checkout/Checkout';
import type { OfferedWay } from './offeredWays';

const { t } = I18nService;
const { COD, EMI, CREDIT_CARD } = wayCodes;

type Facts = Pick<
  Checkout,
  | 'orderValue'
  | 'cashFee'
  | 'isBarredFromCash'
  | 'isFromVendors'
  | 'isCashBlocked'
  | 'isCollected'
  | 'isCashlessPoint'
>;

/** The reason why cash isn't possible, or its fee. */
function cashLine({ enabled, threshold }: OfferedWay, facts: Facts): string {
  if (facts.isCashBlocked) return t('checkOut:currentlyUnavailable');
  if (!isHybris && facts.isBarredFromCash) return t('common:codEligibilityPayment');
  if (enabled) {
    return facts.cashFee > 0
      ? t('checkOut:codApplicableProcessingFee', { amount: priceText(facts.cashFee) })
      : '';
  }
  if (facts.isCashlessPoint) return t('checkOut:codNotAvailableOnPickupPoints');
  if (facts.isCollected) return t('checkOut:codNotAvailableonCNC');
  if (facts.isBarredFromCash || facts.isFromVendors) return t('checkOut:codNotApplicable');
  return threshold > 0 && facts.orderValue > threshold
    ? t('checkOut:codThreshold', { amount: priceText(threshold) })
    : t('checkOut:currentlyUnavailable');
}

/** An instalment provider accepts orders between two amounts. Even then it may be unavailable for another reason. */
function limitLine({ lowerThreshold, threshold }: OfferedWay, orderValue: number): string {
  if (orderValue < lowerThreshold) {
    return t('checkOut:emiErrorMessage', { amount: priceText(lowerThreshold) });
  }
  return threshold > 0 && orderValue > threshold
    ? t('checkOut:payWithTabbyMoreMaxThresholdError', { amount: priceText(threshold) })
    : t('checkOut:currentlyUnavailable');
}

/** Text below the name of a way to pay. */
export function offeredLine(way: OfferedWay, facts: Facts): string {
  if (way.code === COD) return cashLine(way, facts);
  if (!way.enabled && wayOf(way.code)?.kind === 'instalments') return limitLine(way, facts.orderValue);
  if (way.code === EMI && !way.enabled && way.lowerThreshold > 0) {
    return t('checkOut:emiErrorMessage', { amount: priceText(way.lowerThreshold) });
  }
  return way.enabled ? wayLine(way.code, way.payments) : t('checkOut:currentlyUnavailable');
}

export const offeredName = ({ code, payments, name = '' }: OfferedWay): string =>
  code === CREDIT_CARD ? ConfigHelper.getPaymentOptionNames().title : wayName(code, payments) || name;
