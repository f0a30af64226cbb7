/*
 * Describes the price answer for a variant. The slot reducer looks up the serialized timer under
 * `productPromotionExpiryInfoData`, so a change of that key must be made there too.
 */
import { list, model, number, one } from '@/models/model';
import { PotentialPromotion } from '@/models/PotentialPromotion';
import { Price, unifyPrices } from '@/models/Price';
import { PromotionTimer } from '@/models/PromotionTimer';

/** Price, points and possible offer of a variant. */
export class PricePromotion extends model('PricePromotion', {
  loyaltyPoints: number(),
  price: one(() => Price).required(),
  basePrice: one(() => Price),
  potentialPromotions: list(() => PotentialPromotion),
  promotionTimer: one(() => PromotionTimer)
    .key('productPromotionExpiryInfoData')
    .or('promotionTimer'),
}) {
  static readonly unify = unifyPrices;
}
