import { model, one, text } from '../model';
import { Price } from '../Price';

/** The partner with collection points: price, and address of its list. */
export class CollectionPointPartnerDetails extends model('qrtCollectionPointPartnerDetailsData', {
  appKey: text(),
  baseUrl: text().key('url'),
  collectionDeliveryCost: one(() => Price).orNothing(),
  country: text(),
  freeDeliveryThreshold: one(() => Price).orNothing(),
}) {}
