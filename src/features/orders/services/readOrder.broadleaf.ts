/*
 * Reads the back end's answer into an `Order`, be it a placed order or the cart of a new one.
 * Records with an `orderSourceType` leave at once through `readForeignOrder`. Of the others, those
 * with `orderItems` are brought into the form of a cart first, so that one conversion serves both,
 * while parcels, payments and booked times are read separately. The steps of `readOrder` build on
 * each other: the model with its parcels, then the cart's fields, then values that need both or
 * replace the cart's.
 */
import type { BroadleafCart, FulfillmentGroup } from '@/features/cart/broadleaf/BroadleafCart';
import { priceJson } from '@/features/cart/broadleaf/cartEntries';
import { convertBLCartToCart } from '@/features/cart/broadleaf/convertBLCartToCart';
import { isMembership } from '@/features/cart/models/entrySections';
import { Address } from '@/models/Address';
import { windowText } from '@/models/delivery/Slot';
import { copyWith, readModel, setFields } from '@/models/model';
import type { PickUpPlace } from '@/models/pickUpPlace';
import { InventoryType } from '@/utils/constants/catalogue';
import { flagOf } from '@/utils/flagOf';
import { sumAmounts } from '@/utils/money';
import { readName } from '@/utils/readName';
import {
  type BroadleafOrder,
  cartOf,
  type Fulfilment,
  priceOfPieces,
  readParcels,
} from '../broadleaf/BroadleafOrder';
import { readForeignOrder } from '../broadleaf/readForeignOrder';
import { splitPayments } from '../broadleaf/splitPayments';
import { lineStatus } from '../models/lineStatus';
import { Order } from '../models/Order';
import { pieceState } from '../returns/pieceState';

/** The order service's answer, or the cart of a new order. */
type Answer = BroadleafCart & Partial<BroadleafOrder> & { orderSourceType?: string };

type Parcel = Partial<Pick<Fulfilment, 'type' | 'fulfillmentOption'>>;
const isInStore = ({ type }: Parcel): boolean => type === 'PICKUP';
const isAtPoint = ({ fulfillmentOption }: Parcel): boolean => fulfillmentOption?.name === 'Collection Point';

const windowOf = (group: Partial<FulfillmentGroup>) => ({
  startTime: group.gdmsSlotStartTime,
  endTime: group.gdmsSlotEndTime,
});

/**
 * `allPieces` must hold the very objects of `items`, because `indexOf` compares by identity. A
 * piece that belongs to no line of the order gets -1. `clickCollect` covers shops and collection
 * points alike here, whereas the order keeps a flag for each.
 */
const parcelOf = (
  { id, fulfillmentID = id, status, items = [], ...more }: Fulfilment,
  allPieces: readonly object[],
) => ({
  ...more,
  code: fulfillmentID,
  progressStatus: status,
  clickCollect: isInStore(more) || isAtPoint(more),
  deliveryTime: windowText(windowOf(more)),
  entries: items.map((item) => ({
    ...item,
    entryNumber: allPieces.indexOf(item),
    progressStatus: item.status,
    cartItemId: item.orderItemId,
    price: priceOfPieces([item]),
  })),
});

/** The day that was booked for large items. Parcels tell it themselves. */
const slotOf = ({ gdmsDeliveryDate: date, ...group }: FulfillmentGroup) =>
  date ? { value: { date, slot: windowOf(group) } } : [];

type GroupAddress = Partial<
  Record<'name' | 'addressLine1' | 'timing', string> &
    Record<'lat' | 'lng' | 'latitude' | 'longitude', number>
>;

/**
 * Coordinates may have short or long names, and the short ones win. `??` lets a coordinate of 0
 * count as given.
 */
const placeOf = ({ name = '', addressLine1 = '', timing, ...position }: GroupAddress): PickUpPlace => ({
  name,
  formattedAddress: addressLine1,
  workingHours: timing,
  latitude: position.lat ?? position.latitude,
  longitude: position.lng ?? position.longitude,
});

/** Summed piece by piece: some state their refund, and gifts have none. */
const sumCancelledPrices = ({ consignments }: Order): number =>
  sumAmounts(
    consignments.flatMap((parcel) =>
      parcel.entries
        .filter((item) => pieceState(item, parcel).code === lineStatus.Cancelled)
        .map(({ price }) => price),
    ),
  );

/** An order as the back end tells it. */
export function readOrder(json: object): Order {
  const record = json as Answer;
  if (record.orderSourceType) return readForeignOrder({ ...json });
  const { orderItems, payments = record.paymentInfo, attributes } = record;
  const payment = splitPayments(payments, record.loyaltyRedeemedPointsAmount);
  const parcels = readParcels(record);
  // The parcels go in as well, since order lines are completed from them. A record without
  // `orderItems` already is a cart.
  const cart = orderItems ? cartOf({ ...record, orderItems }, parcels) : record;
  // An article in two parcels has two positions in the order.
  const allPieces = (orderItems ?? []).flatMap(({ id }) =>
    parcels.flatMap(({ items = [] }) => items.filter(({ orderItemId }) => orderItemId && orderItemId === id)),
  );
  const { fulfillmentGroups = [] } = cart;
  const bookedTimes = fulfillmentGroups.flatMap(slotOf);
  const [first] = fulfillmentGroups;
  // Stays undefined when there are only virtual groups or none. The address then comes from the
  // first group, and a first group without a real one marks a gift card order below, unless a
  // membership is among the entries.
  const group = fulfillmentGroups.find(({ type }) => type !== InventoryType.VIRTUAL);
  const address: GroupAddress = (group ?? first)?.address ?? {};
  const [clickCollect, isCollectionOrder] = [isInStore, isAtPoint].map((isThere) => isThere(group ?? {}));
  // The record is spread first, so the fields named here replace its own: `paymentInfo` may have
  // been the list of payments and becomes just the card number.
  const order = readModel(Order, {
    ...record,
    ...(attributes?.DeliveryEstimate as object | undefined),
    recordId: record.id,
    totalTax: priceJson(cart.cartPricing?.totalTax),
    created: record.submitDate,
    // False for guests whose e-mail address has an account.
    guestCustomer: !flagOf(record.internalAttributes?.isRegisteredEmail),
    clickCollect,
    isCollectionOrder,
    paymentInfo: { cardNumber: payment?.cardNumber },
    ...(bookedTimes.length > 0 && { customerReservedSlot: bookedTimes }),
    consignments: parcels.map((parcel) => parcelOf(parcel, allPieces)),
  });
  // Has to follow `readModel`, whose fields it may replace, and precede `setFields`, which reads
  // the entries and the total and has the last word on fields such as `cartType`.
  Object.assign(order, convertBLCartToCart(cart));
  // The values are worked out before any field is set, so the cancelled amount comes from the
  // parcels as read above. A `payment.rest` of 0 still becomes the total; only undefined keeps the
  // earlier one.
  setFields(order, {
    code: record.orderNumber ?? '',
    cartType: first && !group && !order.entries.some(isMembership) ? 'GIFTCARD' : 'CART',
    cancelledAmount: sumCancelledPrices(order),
    paymentMode: payment?.way ?? { code: first?.attributes?.paymentMode as string | undefined },
    ...(payment && { paidWith: payment.tenders }),
    ...(payment?.rest !== undefined && {
      totalPrice: copyWith(order.totalPrice, { value: payment.rest }),
    }),
    deliveryAddress: readModel(Address, {
      ...address,
      fullName: readName(address).fullName || record.customerRef?.fullName,
    }),
    pickUpPlace: clickCollect || isCollectionOrder ? placeOf(address) : undefined,
  });
  return order;
}
