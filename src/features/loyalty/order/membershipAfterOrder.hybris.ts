import { Loyalty } from '@/models/Loyalty';
import { model, number, one, readModel } from '@/models/model';
import { Price } from '@/models/Price';
import { nextTierOf } from '../services/nextTierOf';
import type { MembershipAfterOrder } from './MembershipAfterOrderTypes';

class PlacedOrder extends model('PlacedOrder', {
  subTotal: one(() => Price),
  thresholdValueForQualifyingTrxn: number(),
  totalLoyaltyPoints: number(),
  totalLoyaltyBasePoints: number(),
  totalLoyaltyBonusPoints: number(),
  loyaltyMemberData: one(() => Loyalty),
}) {}

/** The counts of purchases exclude this order, so it is added here. */
export function membershipAfterOrder(json: object, activity?: string): MembershipAfterOrder | undefined {
  const order = readModel(PlacedOrder, json);
  const { loyaltyMemberData: member, thresholdValueForQualifyingTrxn: threshold } = order;
  const { tierStatus: tier, pendingTranxCount: pending, processedTranxCount: processed } = member;
  if (!tier || pending === undefined || processed === undefined) return undefined;
  const isQualifying = order.subTotal.value >= threshold;
  const isCounted = isQualifying && pending > 0;
  return {
    tier,
    nextTier: nextTierOf(tier, member.nextTierName, activity),
    pending: isCounted ? pending - 1 : pending,
    processed: isCounted ? processed + 1 : processed,
    evaluatedAt: member.lastTierEvaluateDate,
    isCardHolder: member.isCBCCUser,
    threshold,
    isQualifying,
    points: order.totalLoyaltyBasePoints || order.totalLoyaltyPoints,
    bonus: order.totalLoyaltyBonusPoints,
  };
}
