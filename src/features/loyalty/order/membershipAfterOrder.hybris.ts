import { nextTierOf } from '../services/nextTierOf';
import type { MembershipAfterOrder } from './MembershipAfterOrderTypes';

interface PlacedOrder {
  subTotal?: { value?: number };
  thresholdValueForQualifyingTrxn?: number;
  totalLoyaltyPoints?: number;
  totalLoyaltyBasePoints?: number;
  totalLoyaltyBonusPoints?: number;
  loyaltyMemberData?: Partial<
    Record<'tierStatus' | 'userTier' | 'nextTierName' | 'lastTierEvaluateDate', string>
  > &
    Partial<Record<'pendingTranxCount' | 'processedTranxCount', number>> & { isCBCCUser?: boolean };
}

/** The counts of purchases exclude this order, so it is added here. */
export function membershipAfterOrder(json: object, activity?: string): MembershipAfterOrder | undefined {
  const order = json as PlacedOrder;
  const { loyaltyMemberData: member, totalLoyaltyBasePoints: base = 0 } = order;
  const tier = member?.userTier || member?.tierStatus;
  if (!member || !tier) return undefined;
  const { pendingTranxCount: pending = 0, processedTranxCount: processed = 0 } = member;
  const threshold = order.thresholdValueForQualifyingTrxn ?? 0;
  const isQualifying = (order.subTotal?.value ?? 0) >= threshold;
  const isCounted = isQualifying && pending > 0;
  return {
    tier,
    nextTier: nextTierOf(tier, member.nextTierName, activity),
    pending: isCounted ? pending - 1 : pending,
    processed: isCounted ? processed + 1 : processed,
    evaluatedAt: member.lastTierEvaluateDate ?? '',
    isCardHolder: member.isCBCCUser ?? false,
    threshold,
    isQualifying,
    points: base > 0 ? base : (order.totalLoyaltyPoints ?? 0),
    bonus: order.totalLoyaltyBonusPoints ?? 0,
  };
}
