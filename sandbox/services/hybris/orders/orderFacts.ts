import type { Cart } from '../../../cart/Cart';
import { find, hybrisCode } from '../../../catalogue/catalogue';
import { findArea, regions } from '../../../catalogue/places';
import type { Language } from '../../../catalogue/types';
import { earningsByTier } from '../../../loyalty/followOrder';
import { collectVoucher } from '../../../orders/collectVoucher';
import type { Order, Parcel } from '../../../orders/Order';
import { ordersOf } from '../../../orders/orders';
import { pieceState } from '../../../orders/returnsState';
import { isGone } from '../../../orders/worth';
import { findAccount } from '../../../people/accounts';
import type { World } from '../../../world';
import { cashbackRecord } from '../../cashbackRecord';
import { memberIfReached } from '../../memberRecord';
import { parcelRecord, type StepWords } from '../../parcelRecord';
import { refundRecord } from '../../refundRecord';
import { returnFacts } from '../../returnFacts';
import { pointOfService } from '../pointOfService';
import { secondLineOf } from '../usersAddresses';
import { codeOf } from '../wayCodes';

const WORDS: StepWords = {
  placed: 'Placed',
  packed: 'Processing',
  shipped: 'Shipped',
  delivered: 'Delivered',
  'ready to collect': 'Ready for Collection',
  collected: 'Collected',
  cancelled: 'Cancelled',
  'not delivered': 'Cancelled',
  'not collected': 'Cancelled',
};

const itemIn = (order: Order) => (entryNumber: number, parcel: Parcel) => {
  const { code, open } = pieceState(order, parcel, entryNumber);
  const found = find(order.lines[entryNumber].sku);
  const product = { code: found && hybrisCode(found.product, found.sku.sku) };
  return { orderEntry: { entryNumber, product, status: { code } }, openQuantity: open };
};

/** State of a line. Where its pieces differ, those with possible actions count. */
export function lineStatus(order: Order, entry: number) {
  const codes = order.parcels
    .filter(({ items }) => items.some((item) => item.entry === entry))
    .map((parcel) => pieceState(order, parcel, entry).code);
  return { code: codes.find((code) => code === 'CE' || code === 'RE') ?? codes[0] };
}

export function receiver(
  world: World,
  { delivery, recipient, owner }: Cart,
  order: Pick<Order, 'email' | 'mobile' | 'country'>,
  language: Language,
) {
  const account = findAccount(world, owner);
  const address = delivery && 'address' in delivery ? delivery.address : undefined;
  const region = regions.find(({ code }) => code === address?.region);
  return {
    firstName:
      recipient?.name || address?.fullName || (account ? `${account.firstName} ${account.lastName}` : ''),
    email: order.email,
    cellphone: order.mobile,
    ...(address && {
      id: address.id,
      line1: address.line1,
      line2: secondLineOf(address),
      area: { code: address.area, name: findArea(address.area)?.name[language] ?? '' },
      region: { isocode: address.region, name: region?.name[language] ?? '' },
      country: { isocode: order.country.toUpperCase() },
    }),
  };
}

/** Mobile payments in Kuwait use the banks' own network. */
const knetPayment = ({ number, country, payments }: Order) =>
  country === 'kw' && payments.some(({ kind, state }) => kind === 'applePay' && state === 'paid')
    ? { transactionId: `1002${number}`, transactionReference: `R${number}`, paymentStatus: 'CAPTURED' }
    : undefined;

/** Tells whether it is the buyer's first order, by account or by a guest's address. */
const isFirst = (world: World, { email, placedAt }: Order): boolean =>
  ordersOf(world, email).every((other) => other.placedAt >= placedAt);

/** Facts that an order has in addition to its cart. */
export function orderFacts(world: World, cart: Cart, order: Order, language: Language, url: string) {
  const { number, parcels, payments, placedAt, owner } = order;
  const { base, bonus } = earningsByTier(order);
  const open = parcels.filter((parcel) => !isGone(parcel));
  const read = { words: WORDS, language, url, itemOf: itemIn(order) };
  const consignments = parcels.map((parcel) => parcelRecord(order, parcel, read));
  return {
    code: number,
    orderId: number,
    guid: cart.guid,
    created: new Date(placedAt).toISOString(),
    email: order.email,
    emailId: order.email,
    guestCustomer: !owner,
    newCustomerForSite: isFirst(world, order),
    newCustomerOverall: isFirst(world, order),
    cartType: parcels.every(({ by }) => by === 'virtual') ? 'GIFTCARD' : 'CART',
    clickCollect: cart.mode === 'store',
    isClickCollectVoucherDetails: collectVoucher(cart, order),
    site: order.site ?? new URL(url).pathname.match(/\/v2\/([^/]+)/)?.[1] ?? '',
    isCollectionOrder: cart.mode === 'point',
    samedayDeliveryOrder: cart.isSameDay === true,
    isCod: payments.some(({ kind }) => kind === 'cash'),
    isOtpRequiredForOrder: open.length > 0 && payments.some(({ state }) => state === 'awaits code'),
    isVerifyingPayemnt: payments.some(({ state }) => state === 'on hold'),
    progressStatus: consignments[0]?.progressStatus,
    deliveryAddress: receiver(world, cart, order, language),
    deliveryPointOfService: pointOfService(cart, language),
    user: { name: receiver(world, cart, order, language).firstName, displayUid: order.email },
    consignments,
    paymentInfo: { cardNumber: payments.find(({ cardNumber }) => cardNumber)?.cardNumber },
    ...returnFacts(order, language),
    refundData: refundRecord(world, order, codeOf),
    cashbackInfo: cashbackRecord(world, order),
    applePayTransactionInfo: knetPayment(order),
    loyaltyMemberData: memberIfReached(world, findAccount(world, owner)),
    totalLoyaltyPoints: base + bonus,
    totalLoyaltyBasePoints: base,
    totalLoyaltyBonusPoints: bonus,
  };
}
