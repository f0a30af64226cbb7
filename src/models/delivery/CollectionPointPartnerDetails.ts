import { model, one, text } from '../model';
import { Price } from '../Price';

/** The partner whose shops hand out orders: what that costs, and where its list of shops is. */
export class CollectionPointPartnerDetails extends model('qrtCollectionPointPartnerDetailsData', {
  appKey: text(),
  baseUrl: text().key('url'),
  collectionDeliveryCost: one(() => Price).orNothing(),
  country: text(),
  freeDeliveryThreshold: one(() => Price).orNothing(),
}) {}
