import type { BroadleafCart } from '@/features/cart/broadleaf/BroadleafCart';
import { convertBLCartToCart } from '@/features/cart/broadleaf/convertBLCartToCart';
import { Address } from '@/models/Address';
import { changed, readModel, setFields } from '@/models/model';
import type { PickUpPlace } from '@/models/pickUpPlace';
import { InventoryType } from '@/utils/AppConstants';
import { type PaymentRecord, paidBy } from '../broadleaf/paidBy';
import { readForeignOrder } from '../broadleaf/readForeignOrder';
import { Consignment, type ConsignmentItem } from '../models/Consignment';
import { type CollectVoucher, type KnetPayment, Order } from '../models/Order';
import { ReasonCodes } from '../returns/ReasonCodes';
import { RefundData } from '../returns/RefundData';

interface BroadleafOrder extends BroadleafCart {
  submitDate?: string;
  deliveryEstimateMessage?: string;
  isCod?: boolean;
  isOtpRequiredForOrder?: boolean;
  isVerifyingPayemnt?: boolean;
  orderFulfilments?: Fulfilment[];
  cancelReasons?: object;
  returnReasons?: object;
  refundOptionsEnabled?: boolean;
  countOfReturnRequests?: number;
  refundData?: object;
  orderSourceType?: string;
  clickCollectVoucherDetails?: CollectVoucher;
  applePayViaKnetData?: KnetPayment;
  paymentInfo?: PaymentRecord[];
  customerRef?: { fullName?: string };
}

/** A parcel. Its items refer to the order's lines. */
interface Fulfilment {
  fulfillmentID?: string;
  status?: string;
  entries?: ConsignmentItem[];
}

const parcelOf = (
  { fulfillmentID: code, status, entries = [], ...more }: Fulfilment,
  clickCollect: boolean,
): Consignment =>
  readModel(Consignment, {
    ...more,
    clickCollect,
    code,
    progressStatus: status,
    entries: entries.map((item) => ({ ...item, cartItemId: item.orderItemId })),
  });

type GroupAddress = Partial<Record<'name' | 'addressLine1' | 'timing', string>> & {
  phonePrimary?: { phoneNumber?: string };
  lat?: number;
  lng?: number;
};

const placeOf = ({ name = '', addressLine1 = '', timing, ...where }: GroupAddress): PickUpPlace => ({
  name,
  formattedAddress: addressLine1,
  workingHours: timing,
  latitude: where.lat,
  longitude: where.lng,
});

/** An order as the back end tells it: the cart that it was, with a number. */
export function readOrder(json: object): Order {
  const from = json as BroadleafOrder;
  if (from.orderSourceType) return readForeignOrder({ ...json });
  const { fulfillmentGroups = [], orderFulfilments = [], internalAttributes } = from;
  const group = fulfillmentGroups.find(({ type }) => type !== InventoryType.VIRTUAL);
  const person = (group ?? fulfillmentGroups[0])?.address ?? {};
  const address = person as GroupAddress;
  const paid = paidBy(from.paymentInfo);
  const isInStore = group?.type === 'PICKUP';
  const isAtPoint = group?.fulfillmentOption?.name === 'Collection Point';
  /** True for a parcel that the shopper collects. Gift cards come by e-mail and have a group of their own. */
  const isFetched = ({ entries = [] }: Fulfilment): boolean =>
    (isInStore || isAtPoint) &&
    entries.some(({ orderItemId }) =>
      group.fulfillmentItems?.some(({ cartItemId }) => cartItemId === orderItemId),
    );
  const { paymentMode: wayToPay } = (fulfillmentGroups[0]?.attributes ?? {}) as { paymentMode?: string };
  const order = readModel(Order, {});
  Object.assign(order, convertBLCartToCart(from));
  setFields(order, {
    code: from.orderNumber ?? '',
    recordId: from.id,
    created: from.submitDate ?? '',
    deliveryEstimateMessage: from.deliveryEstimateMessage ?? '',
    emailId: String(person.emailAddress ?? ''),
    // Guests whose address has no account.
    guestCustomer: internalAttributes?.isRegisteredEmail !== true,
    cartType: group ? 'CART' : 'GIFTCARD',
    clickCollect: isInStore,
    isClickCollectVoucherDetails: from.clickCollectVoucherDetails,
    applePayViaKnetData: from.applePayViaKnetData,
    paymentInfo: from.paymentInfo?.find(({ cardNumber }) => cardNumber),
    isCollectionOrder: isAtPoint,
    isCod: from.isCod ?? false,
    paymentMode: { code: paid ? paid.way : wayToPay },
    ...(paid && { paidWith: paid.own, totalPrice: changed(order.totalPrice, { value: paid.rest }) }),
    isOtpRequiredForOrder: from.isOtpRequiredForOrder ?? false,
    isVerifyingPayemnt: from.isVerifyingPayemnt ?? false,
    deliveryAddress: readModel(Address, {
      firstName: person.fullName ?? from.customerRef?.fullName,
      ...address,
      phoneNumber: address.phonePrimary?.phoneNumber,
    }),
    pickUpPlace: isInStore || isAtPoint ? placeOf(address) : undefined,
    cancelReasons: readModel(ReasonCodes, from.cancelReasons ?? {}),
    returnReasons: readModel(ReasonCodes, from.returnReasons ?? {}),
    refundOptionsEnabled: from.refundOptionsEnabled ?? false,
    countOfReturnRequests: from.countOfReturnRequests ?? 0,
    refundData: from.refundData && readModel(RefundData, from.refundData),
    consignments: orderFulfilments.map((parcel) => parcelOf(parcel, isFetched(parcel))),
  });
  return order;
}
