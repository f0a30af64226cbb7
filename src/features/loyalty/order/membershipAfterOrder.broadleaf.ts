import { flagOf } from '@/utils/flagOf';
import { nextTierOf } from '../services/nextTierOf';
import type { MembershipAfterOrder } from './MembershipAfterOrderTypes';

interface TierDetails {
  tierStatus?: string;
  nextTierName?: string;
  pendingTranxCount?: number;
  processedTranxCount?: number;
  isCBCCUser?: boolean;
  basePoints?: number;
  totalPoints?: number;
  bonusPoints?: number;
  lastTierEvaluateDate?: string;
}

interface PlacedCart {
  cartPricing?: Partial<Record<'subtotal' | 'adjustmentsTotal', { amount?: number }>>;
  thresholdValueForQualifyingTrxn?: number;
  attributes?: { thresholdValueForQualifyingTrxn?: string };
  internalAttributes?: { isCBCCUser?: boolean; LOYALTY_TIER_DETAILS?: TierDetails };
}

/** The counts of purchases include this order. */
export function membershipAfterOrder(json: object, activity?: string): MembershipAfterOrder | undefined {
  const {
    cartPricing = {},
    attributes,
    thresholdValueForQualifyingTrxn = attributes?.thresholdValueForQualifyingTrxn,
    internalAttributes,
  } = json as PlacedCart;
  const details = internalAttributes?.LOYALTY_TIER_DETAILS;
  if (!details?.tierStatus) return undefined;
  const threshold = Number(thresholdValueForQualifyingTrxn) || 0;
  const worth = (cartPricing.subtotal?.amount ?? 0) - (cartPricing.adjustmentsTotal?.amount ?? 0);
  return {
    tier: details.tierStatus,
    nextTier: nextTierOf(details.tierStatus, details.nextTierName, activity),
    pending: details.pendingTranxCount ?? 0,
    processed: details.processedTranxCount ?? 0,
    evaluatedAt: details.lastTierEvaluateDate ?? '',
    isCardHolder: flagOf(internalAttributes?.isCBCCUser ?? details.isCBCCUser) ?? false,
    threshold,
    isQualifying: worth >= threshold,
    points: details.basePoints || details.totalPoints || 0,
    bonus: details.bonusPoints ?? 0,
  };
}
