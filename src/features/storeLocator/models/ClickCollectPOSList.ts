import { list, model, one, text } from '@/models/model';
import { StoreModel } from '@/models/StoreModel';

/** The person who collects, as the account stores it. */
class CustomerContactData extends model('CustomerContactData', {
  customerName: text(),
  customerMobile: text(),
  customerEmail: text(),
}) {}

/** Stores of one brand, with the shopper's contact data. */
export class ClickCollectPOSList extends model('ClickCollectPOSList', {
  customerContactData: one(() => CustomerContactData),
  pointOfServicess: list(() => StoreModel),
}) {}
