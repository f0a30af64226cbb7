import { model, text } from '@/models/model';

/** The person who collects the order. */
export class ClickAndCollectCustomerData extends model('ClickCollectCustomerData', {
  customerName: text(),
  customerEmail: text().key('email'),
  customerMobileNumber: text().key('mobileNumber'),
}) {}
