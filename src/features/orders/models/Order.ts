import { Cart } from '@/features/cart/models/Cart';
import type { Tender } from '@/features/cart/models/Tender';
import { Address } from '@/models/Address';
import { any, flag, list, number, one, text } from '@/models/model';
import { type PickUpPlace, type PointOfService, pickUpPlaceOf } from '@/models/pickUpPlace';
import { ReasonCodes } from '../returns/ReasonCodes';
import { RefundData } from '../returns/RefundData';
import { Consignment } from './Consignment';

export interface CollectVoucher {
  /** Per cent. */
  offerDiscount?: string;
  validity?: string;
}

export interface KnetPayment {
  status?: string;
  transactionContext?: { knet_payment_id?: string; knet_reference_id?: string };
}

/** An order, from whichever back end: what its cart was, and what became of it. */
export class Order extends Cart.with('Order', {
  /** The order's number. */
  code: text().withSetter(),
  /** By which its back end keeps it, where that is not its number. */
  recordId: text(),
  created: text(),
  emailId: text(),
  guestCustomer: flag(),
  /** The buyer's first: in this shop, and in all of the group's. Only one back end says so. */
  newCustomerForSite: flag(),
  newCustomerOverall: flag(),
  /** "GIFTCARD" for one that only comes by e-mail. */
  cartType: text(),
  clickCollect: flag(),
  /** Waits at a partner's shop. */
  isCollectionOrder: flag(),
  isCod: flag(),
  /** It comes on the day after the order, or on the same one. Only one back end says so. */
  isNextDay: flag(),
  isSameDay: flag().key('samedayDeliveryOrder'),
  /** Nothing is sent before the shopper has confirmed it with a code. */
  isOtpRequiredForOrder: flag(),
  isVerifyingPayemnt: flag(),
  /** Its large items' day is agreed later. */
  isReschedule: flag(),
  /** When it comes, as it was promised with the order: until there are parcels that say it themselves. */
  deliveryEstimateMessage: text(),
  applePassUrl: text(),
  /** The shop that took it, where a back end has several. */
  site: text(),
  /** What the shopper gets for fetching it. */
  isClickCollectVoucherDetails: any<CollectVoucher | undefined>(),
  /** How Kuwait's banks know a payment by phone. */
  applePayViaKnetData: any<KnetPayment | undefined>(),
  /** How far all of it has come. */
  progressStatus: text(),
  statusDisplay: text(),
  deliveryAddress: one(() => Address),
  pickUpPlace: any<PointOfService | undefined>().key('deliveryPointOfService'),
  consignments: list(() => Consignment),
  /** Why something is cancelled or returned: what the shopper can choose from. */
  cancelReasons: one(() => ReasonCodes),
  returnReasons: one(() => ReasonCodes),
  /** The shopper says where the money of a return goes. */
  refundOptionsEnabled: flag(),
  countOfReturnRequests: number(),
  /** What of it comes back into the wallet, where the order itself says so. */
  cashbackInfo: any<object | undefined>(),
  /** What has come back of its money. */
  refundData: one(() => RefundData).orNothing(),
  /** Names the back end that took it, where that is another one than the shop's own. */
  orderSourceType: text(),
  /** Of a card that has paid, masked. */
  paymentInfo: any<{ cardNumber?: string } | undefined>(),
  /** What others than the shopper's bank have paid, where the order itself says so. */
  paidWith: any<Tender[] | undefined>(),
}) {
  get pickUpPlace(): PickUpPlace | undefined {
    return pickUpPlaceOf(super.pickUpPlace) ?? pickUpPlaceOf(this.entries[0]?.deliveryPointOfService);
  }
  get isCartTypeGiftCard(): boolean {
    return this.cartType === 'GIFTCARD';
  }
  /** Somebody goes and fetches it. */
  get isCollected(): boolean {
    return this.clickCollect || this.isCollectionOrder;
  }
}
