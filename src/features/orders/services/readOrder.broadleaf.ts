import type { BroadleafCart, FulfillmentGroup } from '@/features/cart/broadleaf/BroadleafCart';
import { convertBLCartToCart } from '@/features/cart/broadleaf/convertBLCartToCart';
import { Address } from '@/models/Address';
import { copyWith, readModel, setFields } from '@/models/model';
import type { PickUpPlace } from '@/models/pickUpPlace';
import { InventoryType } from '@/utils/constants/catalogue';
import { flagOf } from '@/utils/flagOf';
import { roundAmount } from '@/utils/money';
import { type BroadleafOrder, cartOf, type Fulfilment, worthOf } from '../broadleaf/BroadleafOrder';
import { paidBy } from '../broadleaf/paidBy';
import { readForeignOrder } from '../broadleaf/readForeignOrder';
import { CancelReturnUtils } from '../models/CancelReturnUtils';
import { Order } from '../models/Order';
import { pieceState } from '../returns/pieceState';

/** The order service's answer, or the cart of a new order. */
type Answer = BroadleafCart & Partial<BroadleafOrder> & { orderSourceType?: string };

const { Cancelled } = CancelReturnUtils.EntryCancelReturnStatus;

type Way = Partial<Pick<Fulfilment, 'type' | 'fulfillmentOption'>>;
const isInStore = ({ type }: Way): boolean => type === 'PICKUP';
const isAtPoint = ({ fulfillmentOption }: Way): boolean => fulfillmentOption?.name === 'Collection Point';

const parcelOf = ({ id, fulfillmentID = id, status, items = [], ...more }: Fulfilment) => ({
  ...more,
  code: fulfillmentID,
  progressStatus: status,
  clickCollect: isInStore(more) || isAtPoint(more),
  deliveryTime: more.gdmsSlotStartTime,
  entries: items.map((item) => ({ ...item, cartItemId: item.orderItemId })),
});

/** The day that was booked for large items. Parcels tell it themselves. */
const slotOf = ({ gdmsDeliveryDate: date, gdmsSlotStartTime: startTime }: FulfillmentGroup) =>
  date ? { value: { date, slot: { startTime } } } : [];

type GroupAddress = Partial<
  Record<'name' | 'fullName' | 'emailAddress' | 'addressLine1' | 'timing', string>
> &
  Partial<Record<'lat' | 'lng' | 'latitude' | 'longitude', number>> & {
    phonePrimary?: { phoneNumber?: string };
  };

const placeOf = ({ name = '', addressLine1 = '', timing, ...where }: GroupAddress): PickUpPlace => ({
  name,
  formattedAddress: addressLine1,
  workingHours: timing,
  latitude: where.lat ?? where.latitude,
  longitude: where.lng ?? where.longitude,
});

/** Summed piece by piece: some state their refund, and gifts have none. */
const cancelledWorth = ({ consignments }: Order): number =>
  roundAmount(
    consignments
      .flatMap((parcel) => parcel.entries.filter((item) => pieceState(item, parcel).code === Cancelled))
      .reduce((sum, item) => sum + worthOf([item]), 0),
  );

/** An order as the back end tells it. */
export function readOrder(json: object): Order {
  const from = json as Answer;
  if (from.orderSourceType) return readForeignOrder({ ...json });
  const { orderItems, orderFulfilments = [], payments = from.paymentInfo, attributes } = from;
  const cart = orderItems ? cartOf({ ...from, orderItems }) : from;
  const { fulfillmentGroups = [] } = cart;
  const [first] = fulfillmentGroups;
  const group = fulfillmentGroups.find(({ type }) => type !== InventoryType.VIRTUAL);
  const address: GroupAddress = (group ?? first)?.address ?? {};
  const [clickCollect, isCollectionOrder] = [isInStore, isAtPoint].map((isThere) => isThere(group ?? {}));
  const order = readModel(Order, {
    ...from,
    ...(attributes?.DeliveryEstimate as object | undefined),
    recordId: from.id,
    created: from.submitDate,
    emailId: address.emailAddress,
    // False for guests whose e-mail address has an account.
    guestCustomer: !flagOf(from.internalAttributes?.isRegisteredEmail),
    cartType: group ? 'CART' : 'GIFTCARD',
    clickCollect,
    isCollectionOrder,
    isClickCollectVoucherDetails: from.clickCollectVoucherDetails,
    paymentInfo: payments?.find(({ cardNumber }) => cardNumber),
    customerReservedSlot: fulfillmentGroups.flatMap(slotOf),
    consignments: orderFulfilments.map(parcelOf),
  });
  Object.assign(order, convertBLCartToCart(cart));
  const paid = paidBy(payments);
  setFields(order, {
    code: from.orderNumber ?? '',
    cancelledWorth: cancelledWorth(order),
    paymentMode: { code: paid ? paid.way : (first?.attributes?.paymentMode as string | undefined) },
    ...(paid && { paidWith: paid.own, totalPrice: copyWith(order.totalPrice, { value: paid.rest }) }),
    deliveryAddress: readModel(Address, {
      firstName: address.fullName ?? from.customerRef?.fullName,
      ...address,
      phoneNumber: address.phonePrimary?.phoneNumber,
    }),
    pickUpPlace: clickCollect || isCollectionOrder ? placeOf(address) : undefined,
  });
  return order;
}
