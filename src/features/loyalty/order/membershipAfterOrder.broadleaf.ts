import { Loyalty } from '@/models/Loyalty';
import { number, readModel } from '@/models/model';
import { flagOf } from '@/utils/flagOf';
import { nextTierOf } from '../services/nextTierOf';
import type { MembershipAfterOrder } from './MembershipAfterOrderTypes';

class TierDetails extends Loyalty.with('TierDetails', {
  basePoints: number(),
  totalPoints: number(),
  bonusPoints: number(),
}) {}

interface PlacedCart {
  cartPricing?: Partial<Record<'subtotal' | 'adjustmentsTotal', { amount?: number }>>;
  thresholdValueForQualifyingTrxn?: number;
  attributes?: { thresholdValueForQualifyingTrxn?: string };
  internalAttributes?: { isCBCCUser?: unknown; LOYALTY_TIER_DETAILS?: object };
}

/** The counts of purchases include this order. */
export function membershipAfterOrder(json: object, activity?: string): MembershipAfterOrder | undefined {
  const {
    cartPricing = {},
    attributes,
    thresholdValueForQualifyingTrxn = attributes?.thresholdValueForQualifyingTrxn,
    internalAttributes,
  } = json as PlacedCart;
  const details = readModel(TierDetails, internalAttributes?.LOYALTY_TIER_DETAILS ?? {});
  const { tierStatus: tier, pendingTranxCount: pending, processedTranxCount: processed } = details;
  if (!tier || pending === undefined || processed === undefined) return undefined;
  const threshold = Number(thresholdValueForQualifyingTrxn) || 0;
  const worth = (cartPricing.subtotal?.amount ?? 0) - (cartPricing.adjustmentsTotal?.amount ?? 0);
  return {
    tier,
    nextTier: nextTierOf(tier, details.nextTierName, activity),
    pending,
    processed,
    evaluatedAt: details.lastTierEvaluateDate,
    isCardHolder: flagOf(internalAttributes?.isCBCCUser) ?? details.isCBCCUser,
    threshold,
    isQualifying: worth >= threshold,
    points: details.basePoints || details.totalPoints,
    bonus: details.bonusPoints,
  };
}
