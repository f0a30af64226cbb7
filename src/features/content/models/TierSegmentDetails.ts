import { model, one, text } from '@/models/model';

class Tier extends model('Tier', {
  offerValue: text(),
  extraOffers: text(),
}) {}

class TierInformations extends model('TierInformations', {
  member: one(() => Tier),
  silver: one(() => Tier),
  gold: one(() => Tier),
  platinum: one(() => Tier),
}) {}

/** Advantages of each tier of the loyalty programme. */
export class TierSegmentDetails extends model('TierSegmentDetails', {
  tierInformations: one(() => TierInformations),
}) {}
