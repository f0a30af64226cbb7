/*
 * Works out what the answer about an order says beyond its cart: who receives it, how far it has
 * come, what was paid and refunded, and the points it earned. orderFacts is the entry point; it
 * joins the small derivations made here with records built by other modules. Several flags are
 * derived from the states of the parcels and payments, so they change as the order moves on.
 */
import type { Cart } from '../../../cart/Cart';
import { find } from '../../../catalogue/catalogue';
import { findArea, regions } from '../../../catalogue/places';
import type { Language } from '../../../catalogue/types';
import { howLargeItemsCome } from '../../../delivery/deliverySwitches';
import { earningsByTier } from '../../../loyalty/followOrder';
import { collectVoucher } from '../../../orders/collectVoucher';
import type { Order, OrderLine } from '../../../orders/Order';
import { ordersOf } from '../../../orders/orders';
import { isGone } from '../../../orders/worth';
import { findAccount } from '../../../people/accounts';
import type { World } from '../../../world';
import { cashbackRecord } from '../../cashbackRecord';
import { memberIfReached } from '../../memberRecord';
import { refundRecord } from '../../refundRecord';
import { returnFacts } from '../../returnFacts';
import { secondLineOf } from '../usersAddresses';
import { codeOf } from '../wayCodes';
import { parcelRecord, progressOf, reservedSlots } from './parcels';

export function receiver(
  world: World,
  { delivery, recipient, owner }: Cart,
  order: Pick<Order, 'email' | 'mobile' | 'country'>,
  language: Language,
) {
  const account = findAccount(world, owner);
  // Not every delivery holds an address. Without one, the address fields are left out of the
  // result and the name comes from the recipient or the account.
  const address = delivery && 'address' in delivery ? delivery.address : undefined;
  const region = regions.find(({ code }) => code === address?.region);
  // The name is the recipient's, else the one on the address, else the account's. The || lets an
  // empty name fall through as well as a missing one. E-mail and mobile number come from the
  // order, not from the account.
  return {
    firstName:
      recipient?.name || address?.fullName || (account ? `${account.firstName} ${account.lastName}` : ''),
    email: order.email,
    cellphone: order.mobile,
    ...(address && {
      id: address.id,
      line1: address.line1,
      line2: secondLineOf(address),
      postalCode: address.postalCode,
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

/**
 * A sku that find does not know counts as not large.
 */
const isLarge = ({ sku }: OrderLine): boolean => find(sku)?.product.delivery.largeItem === true;

/** Fields that an order has in addition to its cart. */
export function orderFacts(world: World, cart: Cart, order: Order, language: Language, url: string) {
  const { number, lines, parcels, payments, placedAt, owner } = order;
  // The tiers are reported apart and as a sum: a base of 40 and a bonus of 10 make 50 points in
  // total.
  const { base, bonus } = earningsByTier(order);
  const open = parcels.filter((parcel) => !isGone(parcel));
  // The first parcel that is not gone speaks for the whole order. When all are gone, the first
  // parcel does, so that the order still has a progress to show.
  const progress = progressOf(open[0] ?? parcels[0], language);
  // For a store or a collection point this stays undefined, and the field then drops out of the
  // JSON.
  const deliveryAddress = cart.mode === 'home' ? receiver(world, cart, order, language) : undefined;
  // The order of the spreads matters: status is set after progress and wins over a status in it,
  // and returnFacts wins over equal names above it. The site comes from the order, else from the
  // path: /v2/abc/en/orders gives abc, and a path that does not match gives an empty text. The
  // town repeats the region's name, not the area's. A one-time code is reported as required only
  // while some parcel is still open.
  return {
    code: number,
    created: new Date(placedAt).toISOString(),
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
    customerReservedSlot: reservedSlots(order),
    isReschedule: howLargeItemsCome(world) === 'on a day agreed later' && lines.some(isLarge),
    isOtpRequiredForOrder: open.length > 0 && payments.some(({ state }) => state === 'awaits code'),
    isVerifyingPayemnt: payments.some(({ state }) => state === 'on hold'),
    ...progress,
    status: progress.progressStatus,
    deliveryAddress: deliveryAddress && { ...deliveryAddress, town: deliveryAddress.region?.name },
    consignments: parcels.map((parcel) => parcelRecord(order, parcel, language, url)),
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
