import { ConfigHelper } from '@/config/ConfigHelper';
import { I18nService } from '@/i18n/I18nService';
import { any, flag, list, model, number, text } from '@/models/model';
import { isArabicText } from '@/utils/isArabicText';
import { codeToWords, type OrderState, readStatus, STATE_NAMES } from './orderState';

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
  /** Agreed time, such as "09:00 – 13:00". */
  deliveryTime: text(),
  actualDeliveryDate: text(),
  isNpsRatingCompleted: flag().or('isNPSCaptured'),
}) {
  get progressStatus(): string {
    return super.progressStatus || this.statusDisplay;
  }
  get state(): OrderState {
    const { state } = readStatus(this.progressStatus);
    return state === 'delivered' && this.clickCollect ? 'collected' : state;
  }
  /** The app's name for the state, or the back end's word when there is none. In Arabic, no English word is shown. */
  get stateName(): string {
    const { state, isNamed, name = STATE_NAMES[this.state] } = readStatus(this.progressStatus);
    const words = [this.statusDisplay, state === 'failed' ? '' : codeToWords(this.progressStatus)];
    const ownWord = words.find(
      (word) => word !== '' && (ConfigHelper.getLanguage() !== 'ar' || isArabicText(word)),
    );
    return (!isNamed && ownWord) || I18nService.t(name);
  }
}
