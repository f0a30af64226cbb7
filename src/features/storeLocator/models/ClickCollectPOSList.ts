import { list, model, one, text } from '@/models/model';
import { StoreModel } from '@/models/StoreModel';

/** Who collects, as the account keeps it. */
class CustomerContactData extends model(
  'CustomerContactData',
  { customerName: text(), customerMobile: text(), customerEmail: text() },
  ['customerEmail', 'customerMobile', 'customerName'],
) {}

/** One brand's stores with the shopper's contact data. */
export class ClickCollectPOSList extends model('ClickCollectPOSList', {
  customerContactData: one(() => CustomerContactData),
  pointOfServicess: list(() => StoreModel),
}) {}
