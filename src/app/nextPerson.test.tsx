import { cleanup, screen } from '@testing-library/react';
import { afterEach, expect, test, vi } from 'vitest';
import { CommerceClient } from '@/api/CommerceClient';
import { forgetCart } from '@/features/cart/services/forgetCart';
import { linesSetAside } from '@/features/cart/services/linesSetAside';
import { orderChoices } from '@/features/cart/state/orderChoices';
import { listedOf } from '@/features/favourites/models/Listed';
import { listCore } from '@/features/favourites/services/listCore';
import { OrderService } from '@/features/orders/services/OrderService';
import { wayCodes } from '@/features/orders/waysToPay';
import { cardGateway } from '@/features/payment/card/cardGateway';
import { CheckoutService } from '@/features/payment/checkout/CheckoutService';
import { sentOrders } from '@/features/payment/order/sentOrders';
import { recentSearches } from '@/features/search/services/recentSearches';
import { AuthService } from '@/features/session/services/AuthService';
import { UserActions } from '@/features/session/state/UserActions';
import { LocaleService } from '@/i18n/LocaleService';
import { AppProcess } from '@/platform/AppProcess';
import { isHybris } from '@/root';
import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys as Keys } from '@/storage/LocalStorageKeys';
import { SharedStorageKeys } from '@/storage/SharedStorageKeys';
import { allQuiet } from '@/testing/allQuiet';
import { special } from '@/testing/catalogue';
import { keptCards, payElsewhere, sendCartHome, typedCard } from '@/testing/checkout';
import { deliverBy } from '@/testing/deliverBy';
import { delivery } from '@/testing/delivery';
import { beginGiftCardPayment, openPayment, payWith, press, readyToPay, typeCard } from '@/testing/payment';
import { phone, putInBasket } from '@/testing/phone';
import { sandbox } from '@/testing/sandbox';
import { holdAnswers } from '@/testing/shop';
import { accountOf, cast, shoppers } from '@/testing/shoppers';
import { idsIn, readPhone, recordTraffic } from '@/testing/traffic';

const [first, next] = isHybris
  ? [shoppers.threeCards, shoppers.gold]
  : [cast.kw.threeCards, shoppers.kuwaiti];

/** An article that the next person buys, too. */
const SET_ASIDE = special.coloursOnly;
const SEARCH = 'kaftan4711';
const TYPED_BIN = '512399';
/** What no answer names. */
const TYPED = [SEARCH, TYPED_BIN, first.email];

const MAY_STAY: string[] = [
  // Kept under the shopper’s own name for the next sign-in: an order without an answer, and lines set aside.
  Keys.UNFINISHED_ORDER,
  Keys.BL_DELETED_CARTITEMS,
  // Whoever signs in again isn't offered a cart that was just ordered.
  Keys.ORDERED_CARTS,
  // The host app’s note of the last guest’s basket, from before the sign-in.
  SharedStorageKeys.ANDROID_GUEST_CARTID,
];

afterEach(() => {
  cleanup();
  vi.restoreAllMocks();
});

const signIn = async ({ email, password }: typeof first) =>
  AuthService.enter(await AuthService.signInWithPassword(email, password));

/** Leaves everything on the phone that can be somebody's own. */
async function usePhone(): Promise<void> {
  await signIn(first);
  await recentSearches.add(SEARCH);
  const { id: productId, colours } = SET_ASIDE;
  const [{ id, skus }] = colours;
  await listCore.setFavourite(listedOf({ id, productId, sku: skus[0].sku }), true);
  await sendCartHome(first.email);
  const [address] = accountOf(first).addresses;
  orderChoices.change(phone.basket().code, {
    delivery: { mode: 'home', slots: {}, address: { ...address } },
  });
  await linesSetAside.moveFromCart(phone.basket().entries.slice(-1));
  await CheckoutService.loadAndRepriceCheckout();
  await CheckoutService.addCode('WELCOME10');
  await CheckoutService.setWalletUsed(true);
  const [card] = CheckoutService.read(phone.store.getState())!.cards;
  await CheckoutService.sendWayAndReprice({ wayCode: wayCodes.CREDIT_CARD, card }, () => true);
  const { ids, total } = CheckoutService.read(phone.store.getState())!;
  const path = isHybris ? '/orders' : '/parseSubcriptionResponse';
  sandbox.shared.faults.push({ path, times: 1, delay: 1500, failure: 'proxy' });
  await sentOrders.send({ ...ids, total, paymentMode: wayCodes.CREDIT_CARD }, { card, cvv: '120' });
  await beginGiftCardPayment();
  await CheckoutService.priceForCard(TYPED_BIN, '9876');
}

/** Requests about carts wait for each other, so only one of these can be under way. */
const lateAnswers = {
  async 'a new basket'() {
    await forgetCart(phone.basket().code);
    phone.read();
  },
  'the basket': () => void phone.read(),
  'the payment': () => void CheckoutService.reloadAndRepriceCart().catch(() => {}),
};

/** Sends requests whose answers come only when somebody else has the phone. */
async function askForLateAnswers(what: keyof typeof lateAnswers): Promise<() => void> {
  let isHeld = true;
  const letThrough = holdAnswers(() => isHeld);
  phone.store.dispatch(UserActions.fetchUserProfile());
  phone.store.dispatch(UserActions.fetchUserAddresses(undefined));
  await lateAnswers[what]();
  await allQuiet();
  isHeld = false;
  return letThrough;
}

function signOutDuringOutage(): Promise<unknown> {
  sandbox.shared.faults.push({ path: '/oauth/token', times: 1, delay: 0, failure: 'error' });
  return AuthService.signOut();
}

/** The back end ends the session by itself. */
async function endSessionByBackEnd(letAnswersThrough: () => void): Promise<void> {
  const { switches } = sandbox.shared.settingsOf('commerce');
  Object.assign(switches, { expireTokens: 'on', refuseRefresh: 'on' });
  await CommerceClient.get('v2/zentoae/en/concepts').catch(() => {});
  Object.assign(switches, { expireTokens: 'off', refuseRefresh: 'off' });
  if (!isHybris) return;
  // No answer outlives the restart.
  letAnswersThrough();
  await allQuiet();
  phone.restart();
  await AuthService.restore();
}

async function payAsGuest(): Promise<void> {
  await putInBasket(phone.skuOf(SET_ASIDE));
  await phone.read();
  const collector = { customerName: 'Guest', email: 'guest@shopper.example', mobileNumber: '501234567' };
  const { code, locationNumber } = delivery.store(isHybris ? 'ae' : 'kw');
  await deliverBy({ mode: 'store', storeCode: isHybris ? code : locationNumber, collector, slots: {} });
  await openPayment();
  vi.spyOn(cardGateway, 'requestTokenOrBuildPage').mockImplementation(async (card) => typedCard(card));
  typeCard('4242424242424242');
  await readyToPay();
  press('btnPlaceYourOrder');
  await screen.findByTestId('confirmation');
}

async function payAsMember(): Promise<void> {
  await putInBasket(phone.skuOf(SET_ASIDE));
  await signIn(next);
  await sendCartHome(next.email);
  // The amount changes on the way to the payment, so the card is priced again.
  payElsewhere(next.email, keptCards(next.email)[0].bin);
  phone.storedCart(next.email).lines[0].quantity += 1;
  await openPayment();
  await payWith('120', 'confirmation');
  await OrderService.getOrderHistory(0, '1');
}

/** Ids of the first person in later requests and on the phone, unless a service has named them to the next one. */
function findLeftIds(
  firstIds: Set<string>,
  laterTraffic: ReturnType<typeof recordTraffic>,
  phoneData: Awaited<ReturnType<typeof readPhone>>,
): string {
  const knownIds = new Set([phone.skuOf(SET_ASIDE)]);
  const findIn = (text: string) => idsIn(text).filter((id) => firstIds.has(id) && !knownIds.has(id));
  const inRequests = laterTraffic.flatMap(({ request, answer }) => {
    const ids = findIn(request);
    for (const id of idsIn(answer)) knownIds.add(id);
    return ids.map((id) => `${id} in ${request}`);
  });
  const places = phoneData.filter(([place]) => !MAY_STAY.some((key) => place.endsWith(key)));
  const inPlaces = places.flatMap(([place, content]) => findIn(content).map((id) => `${id} in ${place}`));
  return [...inRequests, ...inPlaces].join('\n');
}

test.each([
  ['another member', 'a sign-out', 'a new basket', () => AuthService.signOut(), payAsMember],
  ['another member', 'a sign-out', 'the basket', () => AuthService.signOut(), payAsMember],
  ['a guest', 'a sign-out during an outage', 'the payment', signOutDuringOutage, payAsGuest],
  ['a guest', 'the back end has ended the session', 'the payment', endSessionByBackEnd, payAsGuest],
] as const)(
  'nothing of a member reaches %s who pays on the same phone after %s, while an answer about %s is late',
  async (_next, _end, late, end, pay) => {
    vi.spyOn(AppProcess, 'restart').mockImplementation(() => {});
    await LocaleService.setLocale({ country: first.country });
    await phone.begin();
    const traffic = recordTraffic();
    await usePhone();
    // The reports begin a moment after the start.
    await vi.waitFor(() =>
      expect(traffic.some(({ request }) => request.includes('identifyCustomer'))).toBe(true),
    );
    const firstIds = new Set([...TYPED, ...traffic.flatMap(({ answer }) => idsIn(answer))]);
    const letAnswersThrough = await askForLateAnswers(late);
    await end(letAnswersThrough);
    const endedAt = Date.now();
    expect(findLeftIds(firstIds, [], await readPhone())).toBe('');
    const linesSetAsideBefore = await LocalStorage.get(Keys.BL_DELETED_CARTITEMS);
    letAnswersThrough();
    await pay();
    await allQuiet();
    const laterTraffic = traffic.filter(({ at }) => at >= endedAt);
    expect(findLeftIds(firstIds, laterTraffic, await readPhone())).toBe('');
    expect(await LocalStorage.get(Keys.BL_DELETED_CARTITEMS)).toEqual(linesSetAsideBefore);
  },
);
