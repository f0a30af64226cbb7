import { flag, model, number, one, readModel, text } from '@/models/model';
import { Price } from '@/models/Price';
import { nextTierOf } from '../services/nextTierOf';
import type { MembershipAfterOrder } from './MembershipAfterOrderTypes';

class TierDetails extends model('TierDetails', {
  tierStatus: text(),
  nextTierName: text(),
  pendingTranxCount: number(),
  processedTranxCount: number(),
  isCBCCUser: flag(),
  basePoints: number(),
  totalPoints: number(),
  bonusPoints: number(),
  lastTierEvaluateDate: text(),
}) {}

class Pricing extends model('Pricing', {
  subtotal: one(() => Price),
  adjustmentsTotal: one(() => Price),
}) {}

class Attributes extends model('Attributes', {
  thresholdValueForQualifyingTrxn: number(),
  isCBCCUser: flag().orNothing(),
  LOYALTY_TIER_DETAILS: one(() => TierDetails),
}) {}

class PlacedCart extends model('PlacedCart', {
  cartPricing: one(() => Pricing),
  thresholdValueForQualifyingTrxn: number().orNothing(),
  attributes: one(() => Attributes),
  internalAttributes: one(() => Attributes),
}) {}

/** The counts of purchases include this order. */
export function membershipAfterOrder(json: object, activity?: string): MembershipAfterOrder | undefined {
  const cart = readModel(PlacedCart, json);
  const { isCBCCUser, LOYALTY_TIER_DETAILS: details } = cart.internalAttributes;
  if (!details.tierStatus) return undefined;
  const threshold = cart.thresholdValueForQualifyingTrxn ?? cart.attributes.thresholdValueForQualifyingTrxn;
  const { subtotal, adjustmentsTotal } = cart.cartPricing;
  return {
    tier: details.tierStatus,
    nextTier: nextTierOf(details.tierStatus, details.nextTierName, activity),
    pending: details.pendingTranxCount,
    processed: details.processedTranxCount,
    evaluatedAt: details.lastTierEvaluateDate,
    isCardHolder: isCBCCUser ?? details.isCBCCUser,
    threshold,
    isQualifying: (subtotal.amount ?? 0) - (adjustmentsTotal.amount ?? 0) >= threshold,
    points: details.basePoints || details.totalPoints,
    bonus: details.bonusPoints,
  };
}
