import { ordersAwaitingOutcome } from '@/features/cart/services/ordersAwaitingOutcome';
import { CartActions } from '@/features/cart/state/CartActions';
import { LoyaltyActions } from '@/features/loyalty/state/LoyaltyActions';
import { wayCodes } from '@/features/orders/waysToPay';
import { CheckoutService } from '@/features/payment/checkout/CheckoutService';
import type { TokenisedCard, TypedCard } from '@/features/payment/checkout/CheckoutServiceTypes';
import type { OpenPayment } from '@/features/payment/order/orderOutcome';
import type { PlaceOrderRequest } from '@/features/payment/order/PlaceOrderServiceTypes';
import { sentOrders } from '@/features/payment/order/sentOrders';
import { AuthService } from '@/features/session/services/AuthService';
import { UserActions } from '@/features/session/state/UserActions';
import { UserSelector } from '@/features/session/state/UserSelector';
import { LocaleService } from '@/i18n/LocaleService';
import { isHybris } from '@/root';
import { dispatchAndWait } from '@/store/dispatchAndWait';
import { newCart } from '../../sandbox/cart/carts';
import { cartList } from '../../sandbox/cart/list';
import type { CountryCode } from '../../sandbox/catalogue/concepts';
import { balanceOf, type Purse, post } from '../../sandbox/loyalty/ledger';
import { placedHere } from '../../sandbox/orders/orders';
import { cardsOf, shownNumber } from '../../sandbox/payment/cards';
import { tokenise } from '../../sandbox/payment/gateway';
import { giftCardsIn } from '../../sandbox/payment/giftCards';
import { isOutside } from '../../sandbox/payment/payments';
import { payBy } from '../../sandbox/payment/tenders';
import { special } from './catalogue';
import { deliverBy } from './deliverBy';
import { delivery } from './delivery';
import { phone } from './phone';
import { sandbox } from './sandbox';
import { accountOf, shoppers } from './shoppers';

/** Finishes the delivery step with the cart's address. */
async function bill(owner: string): Promise<void> {
  const { code: cartId, guid, delivery } = phone.storedCart(owner);
  const address = delivery && 'address' in delivery ? { id: delivery.address.id } : undefined;
  await dispatchAndWait((callback) => CartActions.sendDeliveryAddress({ cartId, guid, address, callback }));
}

/** Sends the day for large items from this phone, which repeats it with each way to pay. */
async function bookDay(owner: string): Promise<void> {
  const { delivery, slot } = phone.storedCart(owner);
  if (!slot || !delivery || !('address' in delivery)) return;
  await dispatchAndWait((callback) => UserActions.fetchUserAddresses({ callback }));
  const addresses = UserSelector.getUserAddresses(phone.store.getState());
  const address = addresses.find(({ id }) => id === delivery.address.id);
  const { date, id, from: startTime, to: endTime, isExpress } = slot;
  await deliverBy({ mode: 'home', address, slots: { home: { date, id, startTime, endTime, isExpress } } });
}

/** Chooses the shopper's address for the cart, as the delivery step does. The basket has loaded the points. */
export async function sendCartHome(owner: string): Promise<void> {
  await dispatchAndWait((callback) => LoyaltyActions.getLoyalty({ callback }));
  await phone.read();
  cartList.buttons!['send home'](sandbox.shared, phone.storedCart(owner).guid);
  if (isHybris) await bill(owner);
  await phone.read();
  if (!isHybris) await bookDay(owner);
}

/** A request to place a Broadleaf guest's order. */
export async function guestOrder(isCash: boolean): Promise<PlaceOrderRequest> {
  await LocaleService.setLocale({ country: shoppers.kuwaiti.country });
  await phone.begin();
  await phone.settled(phone.add(phone.skuOf(special.standard)));
  const { code: cartId, guid } = phone.basket();
  const [address] = accountOf(shoppers.kuwaiti).addresses;
  const tender = isCash ? { kind: 'cash', way: 'cash' } : { kind: 'bank', way: 'knet' };
  Object.assign(delivery.cart(), { delivery: { address }, tenders: [tender] });
  return { cartId, guid, total: 50, paymentMode: isCash ? wayCodes.COD : wayCodes.KNET };
}

/** A request to place a member's order, paid in this way. */
async function orderPaidBy(wayCode: string): Promise<PlaceOrderRequest> {
  const { country, email, password } = isHybris ? shoppers.gold : shoppers.kuwaiti;
  await LocaleService.setLocale({ country });
  await phone.begin();
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
  await sendCartHome(email);
  await CheckoutService.loadAndRepriceCheckout();
  await CheckoutService.sendWayAndReprice({ wayCode }, () => true);
  const { ids, total } = CheckoutService.read(phone.store.getState())!;
  return { ...ids, total, paymentMode: wayCode };
}

export const cashOrder = () => orderPaidBy(wayCodes.COD);
/** Paid on another company's page. */
export const pageOrder = () => orderPaidBy(isHybris ? wayCodes.PAYPAL : wayCodes.KNET);

/** The same in a shop that makes no order before it is paid. */
export function pageOrderOncePaid() {
  phone.switchTo('secondForms', 'off');
  return pageOrder();
}

/** The address of such a page, which may be opened by a form. */
export const readPageAddress = ({ url, html = '' }: OpenPayment): string =>
  url ?? /action="([^"]+)/.exec(html)![1];

/**
 * Opens such a page for this order, and leaves it. The shopper was told that the payment isn't confirmed. Returns the page's
 * address.
 */
export async function leaveUnpaid(request: PlaceOrderRequest): Promise<string> {
  let page = '';
  const stopListening = sentOrders.listenForOutcome(request.cartId, (outcome) => {
    if (outcome.kind === 'gateway') page = readPageAddress(outcome);
  });
  await sentOrders.send(request, {});
  stopListening();
  const order = await ordersAwaitingOutcome.findByCart(request.cartId);
  await ordersAwaitingOutcome.update(order!, { told: 'notOrdered' });
  return page;
}

/** Ends a payment on such a page, which informs the shop at once. Returns the page that follows. */
export async function answerOn(page: string, answer: 'approve' | 'refuse'): Promise<string> {
  const { headers } = await fetch(page, { method: 'POST', body: new URLSearchParams({ answer }) });
  return (await fetch(headers.get('location')!)).text();
}

export const approveOn = (page: string) => answerOn(page, 'approve');

/** The shopper's saved cards in the back end. */
export const keptCards = (owner: string) => cardsOf(sandbox.shared, owner);

/** Chooses cash on another phone, or the saved card with this BIN. */
export function payElsewhere(owner: string, bin?: string): void {
  const card = keptCards(owner).find((one) => one.bin === bin);
  payBy(sandbox.shared, phone.storedCart(owner), card ? 'card' : 'cash', card);
}

/** Lets the shop give up the cart with its next payment: the goods are in a new one, without codes and delivery. */
export function replaceCartAfterPayment(owner: string): void {
  const { fetch } = sandbox;
  sandbox.fetch = async (request) => {
    const response = await fetch(request);
    if (request.method === 'POST' && /\/orders\?|parseSubcription/.test(request.url)) {
      sandbox.fetch = fetch;
      const cart = phone.storedCart(owner);
      newCart(sandbox.shared, cart.country, owner).lines = cart.lines;
      cart.owner = 'nobody';
    }
    return response;
  };
}

/** The gateway's response for a typed card. */
export function typedCard({ number, holder, month, year, cvv }: TypedCard): TokenisedCard {
  const expiry = year.slice(-2) + month.padStart(2, '0');
  const { token, bin, network, ...card } = tokenise(sandbox.shared, { number, holder, expiry, cvv })!;
  const facts = { id: token, holder, bin, network, month, year, isExpired: false, isDefault: false };
  return {
    card: { ...facts, number: shownNumber({ bin, ...card }) },
    record: { token_name: token, payment_service: 'CHECKOUT_COM' },
  };
}

export const giftCardsOf = (where: CountryCode) =>
  giftCardsIn(sandbox.shared).filter(({ country }) => country === where);

/** Orders that were placed in this test. */
export const ordersNow = () => placedHere(sandbox.shared);

/** The part of the last order that wasn't paid from the shopper's balances. */
export const chargedNow = (): number =>
  ordersNow()[0]
    .payments.filter(isOutside)
    .reduce((sum, { amount }) => sum + amount, 0);

/** A shopper's balance in the ledger. */
export const ledgerOf = (owner: string, ...purses: Purse[]): number =>
  purses.reduce((sum, purse) => sum + balanceOf(sandbox.shared, owner, purse), 0);

export const giveTo = (owner: string, purse: Purse, amount: number): void =>
  post(sandbox.shared, { owner, purse, amount, kind: 'given', state: 'settled' });
