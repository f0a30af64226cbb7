import { flag, model, text, values } from '@/models/model';
import { ConsignmentUtils, type ProgressStatus } from './ConsignmentUtils';

/** A line of the order, by its number or by its item, and how many of its pieces travel here. */
export interface ConsignmentItem {
  entryNumber?: number;
  cartItemId?: string;
  quantity: number;

  // What may be done with it, in the words of either back end
  status?: { code?: string };
  openQuantity?: number;
  id?: string;
  orderItemId?: string;
  cancellable?: boolean;
  returnable?: boolean;
  returnStatus?: string;
  maximumReturnableQuantity?: number;
}

/** A parcel as the back end follows it. */
export class Consignment extends model('Consignment', {
  code: text(),
  entries: values<ConsignmentItem>(),
  progressStatus: text(),
  /** In the shopper's words. */
  statusDisplay: text(),
  clickCollect: flag(),
  /** A store nearby sends it. */
  fromStore: flag(),
  trackingID: text(),
  trackingURL: text(),
  estimatedDeliveryDate: text(),
  /** Where that says more than a day. */
  deliveryEstimateMessage: text(),
  /** As "09:00", where a time was agreed. */
  deliveryTime: text(),
  actualDeliveryDate: text(),
  isNpsRatingCompleted: flag(),
  /** Whether the gift cards in it have reached anybody. */
  giftCardStatus: text(),
}) {
  get progress(): ProgressStatus {
    return ConsignmentUtils.consignmentProgressStatus(this.progressStatus, this.clickCollect);
  }
}
