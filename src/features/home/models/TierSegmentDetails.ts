import { model, one, text, values } from '@/models/model';

class Tiers extends model('Tiers', {
  rewardPts: text(),
  offerValue: text(),
  extraOffers: text(),
}) {}

class TierInformations extends model('TierInformations', {
  member: one(() => Tiers),
  silver: one(() => Tiers),
  gold: one(() => Tiers),
  platinum: one(() => Tiers),
}) {
  /** The entry tier's name in the Broadleaf shops. */
  get classic(): Tiers {
    return this.member;
  }
}

/** Advantages of each tier of the loyalty programme, with their texts. */
export class TierSegmentDetails extends model('TierSegmentDetails', {
  tierContents: values(),
  tierTypes: values(),
  instructionText: text(),
  amount: text(),
  currency: text(),
  vat: text(),
  period: text(),
  tierInformations: one(() => TierInformations),
  rewardDescription: text(),
  offerDescription: text(),
  deliveryDescription: text(),
  deliveryMessage: text(),
}) {}
