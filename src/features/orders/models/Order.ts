import { Cart } from '@/features/cart/models/Cart';
import { flattenEntries } from '@/features/cart/models/entrySections';
import type { Tender } from '@/features/cart/models/Tender';
import { Address } from '@/models/Address';
import { ReservedSlot } from '@/models/delivery/deliveryCosts';
import { windowText } from '@/models/delivery/Slot';
import { any, copyWith, flag, list, number, one, text } from '@/models/model';
import { Price } from '@/models/Price';
import { type PickUpPlace, type PointOfService, pickUpPlaceOf } from '@/models/pickUpPlace';
import { RefundData } from '../returns/RefundData';
import type { Reasons } from '../returns/reasonOptions';
import { isCashWay } from '../waysToPay';
import type { Appointment } from './arrivalText';
import { Consignment } from './Consignment';
import type { OrderSource } from './OrderSource';
import { type OrderState, readStatus } from './orderState';

/** States of parcels that nobody has sent. */
const UNSENT: readonly OrderState[] = ['placed', 'processing', 'cancelled'];

export interface CollectVoucher {
  /** Per cent. */
  offerDiscount?: string;
  validity?: string;
}

export interface KnetPayment {
  status?: string;
  transactionContext?: { knet_payment_id?: string; knet_reference_id?: string };
}

/** An order from either back end: its cart, and its progress. */
export class Order extends Cart.with('Order', {
  /** The order's number. */
  code: text().withSetter(),
  /** The back end's id, where it isn't the order's number. */
  recordId: text(),
  created: text(),
  emailId: text(),
  guestCustomer: flag(),
  /** True for the buyer's first order: in this shop, and in the whole group. Only Hybris tells. */
  newCustomerForSite: flag(),
  newCustomerOverall: flag(),
  /** "GIFTCARD" for orders that come by e-mail only. */
  cartType: text(),
  clickCollect: flag(),
  /** True when it is collected at a partner's shop. */
  isCollectionOrder: flag(),
  totalLoyaltyPoints: number().or('loyaltyPointsEarned').withSetter(),
  /** True when it comes on the day after the order, or on the same day. Only Hybris tells. */
  isNextDay: flag(),
  isSameDay: flag().key('samedayDeliveryOrder'),
  /** True when the order waits until the shopper has confirmed it with a code. */
  isOtpRequiredForOrder: flag(),
  isVerifyingPayment: flag().key('isVerifyingPayemnt'),
  /** True when the day for large items is agreed later. */
  isReschedule: flag(),
  /** The day booked for large items. Broadleaf has it in the parcel. */
  customerReservedSlot: list(() => ReservedSlot),
  /** Expected day, where the order has no parcels that name their own. */
  estimatedDeliveryDate: text(),
  /** Delivery date as promised with the order. Parcels replace it by their own. */
  deliveryEstimateMessage: text(),
  applePassUrl: text(),
  /** The shop that took the order, if the back end has several. */
  site: text(),
  /** Voucher for collecting the order. */
  collectVoucher: any<CollectVoucher | undefined>()
    .key('isClickCollectVoucherDetails')
    .or('clickCollectVoucherDetails'),
  /** Numbers by which Kuwait's banks find an Apple Pay payment. */
  applePayViaKnetData: any<KnetPayment | undefined>(),
  /** The tax that its price includes. */
  totalTax: one(() => Price),
  /** The back end's code for its state, which campaigns know. */
  status: text(),
  /** Progress of the whole order. */
  progressStatus: text().or('status'),
  statusDisplay: text(),
  deliveryAddress: one(() => Address),
  /** The partner's shop. Orders collected in a store name it in each line. */
  pickUpPlace: any<PointOfService | undefined>().key('collectionPoint'),
  consignments: list(() => Consignment),
  /** Reasons that shoppers can choose for cancelling or returning. */
  cancelReasons: any<Reasons>(() => ({})),
  returnReasons: any<Reasons>(() => ({})),
  /** True if the shopper can choose where a refund goes. */
  refundOptionsEnabled: flag(),
  countOfReturnRequests: number(),
  /** Cashback, where the order itself names it. */
  cashbackInfo: any<object | undefined>(),
  /** Refunded money. */
  refundData: one(() => RefundData).orNothing(),
  /** The back end that took the order, if it isn't the shop's own. */
  source: any<OrderSource | undefined>().key('orderSourceType'),
  /** The card that paid, masked. */
  paymentInfo: any<{ cardNumber?: string } | undefined>(),
  /** Price of the cancelled pieces, less discount codes. */
  cancelledAmount: number().withSetter(),
  /** What gift cards, wallet, points and credit paid, as the payment step knew it. */
  ownMoney: number().orNothing(),
  /** Cost in the Hybris back end's list of orders, for orders that don't explain their own. */
  listedCost: number().orNothing(),
  /** True if the bank's co-branded card has paid. Only Hybris tells. */
  paidWithCbcc: flag(),
  /** Amounts paid with gift cards, points and credit, if the order names them. */
  paidWith: any<Tender[] | undefined>(),
}) {
  /** What keeps the order from being sent, if it says so. A parcel that was sent all the same is right. */
  private get obstacle(): 'PAYMENT_FAILED' | 'CANCELLED' | 'PAYMENT_PENDING' | undefined {
    const progress = readStatus(super.progressStatus);
    const states = [progress, ...super.consignments].map(({ state }) => state);
    if (!states.every((state) => UNSENT.includes(state))) return undefined;
    const words = [progress, readStatus(this.status), readStatus(this.statusDisplay)];
    if (words.some(({ name }) => name === 'myAccount:paymentFailed')) return 'PAYMENT_FAILED';
    if (words.some(({ state, isNamed }) => state === 'cancelled' && isNamed)) return 'CANCELLED';
    const isAwaited =
      this.isVerifyingPayment || words.some(({ name }) => name === 'myAccount:paymentPending');
    return isAwaited && !isCashWay(this.paymentMode?.code) ? 'PAYMENT_PENDING' : undefined;
  }
  get hasPaymentFailed(): boolean {
    return this.obstacle === 'PAYMENT_FAILED';
  }
  get isPaymentPending(): boolean {
    return this.obstacle === 'PAYMENT_PENDING';
  }
  get consignments(): Consignment[] {
    const { obstacle } = this;
    if (!obstacle) return super.consignments;
    if (obstacle === 'PAYMENT_FAILED') return [];
    // While the payment is missing, a parcel can still be cancelled.
    const changedStates = obstacle === 'CANCELLED' ? UNSENT : ['placed'];
    return super.consignments.map((parcel) =>
      changedStates.includes(parcel.state) ? copyWith(parcel, { progressStatus: obstacle }) : parcel,
    );
  }
  get progressStatus(): string {
    return this.obstacle ?? (super.progressStatus || this.statusDisplay);
  }
  get emailId(): string {
    return super.emailId || this.deliveryAddress.emailAddress;
  }
  get pickUpPlace(): PickUpPlace | undefined {
    const [first] = flattenEntries(this.entries);
    return pickUpPlaceOf(super.pickUpPlace) ?? pickUpPlaceOf(first?.deliveryPointOfService);
  }
  /** The day and time that were booked for large items. */
  get appointment(): Appointment | undefined {
    const reservation = this.customerReservedSlot[0]?.value;
    if (reservation?.slot) return { day: reservation.day, time: windowText(reservation.slot) };
    const parcel = this.consignments.find(({ deliveryTime }) => deliveryTime !== '');
    return parcel && { day: parcel.estimatedDeliveryDate, time: parcel.deliveryTime };
  }
  get isOfGiftCards(): boolean {
    return this.cartType === 'GIFTCARD';
  }
  /** True when the shopper collects it. */
  get isCollected(): boolean {
    return this.clickCollect || this.isCollectionOrder;
  }
}
