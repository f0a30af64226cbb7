import { I18nService } from '@/i18n/I18nService';
import { any, flag, list, model, number, text } from '@/models/model';
import { type OrderState, readStatus, STATE_NAMES } from './orderState';

/** A line of the order, by its number or its item's id, and how many of its pieces are in this parcel. */
export class ConsignmentItem extends model('ConsignmentItem', {
  entryNumber: number().orNothing(),
  cartItemId: text(),
  quantity: number(),
  /** Price of the pieces, or their refund. Only Broadleaf tells. */
  price: number(),

  // Possible actions, in the words of either back end
  status: any<{ code?: string } | undefined>(),
  openQuantity: number().orNothing(),
  id: text(),
  cancellable: flag(),
  returnable: flag(),
  returnStatus: text(),
  /** The pieces' own state, where it may differ from their parcel's. */
  progressStatus: any<string | undefined>(),
  maximumReturnableQuantity: number(),
}) {}

/** "ON_HOLD" reads "On hold". */
function codeToWords(code: string): string {
  const words = code.replaceAll('_', ' ');
  return /^[A-Z ]+$/.test(words) ? words[0] + words.slice(1).toLowerCase() : words;
}

/** A parcel as the back end follows it. */
export class Consignment extends model('Consignment', {
  code: text(),
  entries: list(() => ConsignmentItem),
  /** The back end's own word for the progress. */
  progressStatus: text().or('status'),
  /** Status in words for shoppers. */
  statusDisplay: text(),
  clickCollect: flag(),
  trackingURL: text(),
  /** The carrier's number; "-" when there is none. */
  trackingID: text(),
  estimatedDeliveryDate: text().or('deliveryEstimateDeliveryDate'),
  /** Delivery time in words, if it is more exact than a date. */
  deliveryEstimateMessage: text().or('estimatedDelivery'),
  /** Agreed time, such as "09:00". */
  deliveryTime: text(),
  actualDeliveryDate: text(),
  isNpsRatingCompleted: flag().or('isNPSCaptured'),
}) {
  get state(): OrderState {
    const { state } = readStatus(this.progressStatus);
    return state === 'delivered' && this.clickCollect ? 'collected' : state;
  }
  /** The app's name for the state, or the back end's word when there is none. */
  get stateName(): string {
    const { state, isNamed, name = STATE_NAMES[this.state] } = readStatus(this.progressStatus);
    const word = state === 'failed' ? '' : codeToWords(this.progressStatus);
    return (!isNamed && (this.statusDisplay || word)) || I18nService.t(name);
  }
}
