import { beforeEach, expect, test, vi } from 'vitest';
import { getTendersAndCodes } from '@/features/cart/models/tenders';
import { forgetCart } from '@/features/cart/services/forgetCart';
import { isCardWay, wayCodes } from '@/features/orders/waysToPay';
import { AuthService } from '@/features/session/services/AuthService';
import { UserActions } from '@/features/session/state/UserActions';
import { UserSelector } from '@/features/session/state/UserSelector';
import { LocaleService } from '@/i18n/LocaleService';
import { isHybris } from '@/root';
import { StoreProviderService } from '@/store/StoreProviderService';
import { chargedNow, giftCardsOf, ordersNow, sendCartHome } from '@/testing/checkout';
import { deliverBy } from '@/testing/deliverBy';
import { delivery } from '@/testing/delivery';
import { phone } from '@/testing/phone';
import { cast, hasBasket, shoppers } from '@/testing/shoppers';
import { PlaceOrderService } from '../order/PlaceOrderService';
import type { Checkout } from './Checkout';
import { CheckoutService } from './CheckoutService';

type Shopper = typeof shoppers.gold;

/** A shopper with cards, wallet, points and a basket. The first one's goods can only be delivered. */
const shopper = isHybris ? shoppers.gold : shoppers.kuwaiti;
const mover = isHybris ? shoppers.layla : cast.kw.layla;
const { country } = shopper;

const now = (): Checkout => CheckoutService.read(StoreProviderService.getStore().getState())!;

async function enter({ email, password }: Shopper): Promise<void> {
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
  await sendCartHome(email);
  await CheckoutService.loadAndRepriceCheckout();
}

beforeEach(async () => {
  await LocaleService.setLocale({ country });
  await phone.begin();
});

/** Picks at random, always the same for the same seed. */
function dice(seed: number) {
  let state = seed * 7919;
  return <One>(from: readonly One[]): One => {
    state = (state * 48271) % 2147483647;
    return from[state % from.length];
  };
}

type Pick = ReturnType<typeof dice>;

/** Goes back to the delivery step and chooses a delivery at random. */
async function moveDelivery(pick: Pick): Promise<void> {
  const { dispatch, getState } = phone.store;
  await new Promise((callback) => dispatch(UserActions.fetchUserAddresses({ callback })));
  const { firstName: customerName, email, mobile } = mover;
  const store = delivery.store(isHybris ? 'ae' : 'kw');
  const isCollected = pick([true, false]);
  await deliverBy(
    isCollected
      ? {
          mode: 'store',
          storeCode: isHybris ? store.code : store.locationNumber,
          collector: { customerName, email, mobileNumber: mobile.number },
          slots: {},
        }
      : { mode: 'home', address: pick(UserSelector.getUserAddresses(getState())), slots: {} },
  );
  expect(phone.storedCart(email).mode).toBe(isCollected ? 'store' : 'home');
  await CheckoutService.loadAndRepriceCheckout();
}

const choose = (pick: Pick, ways = now().ways) => {
  // None may be offered while nothing is left to pay.
  if (now().total <= 0 && ways.length === 0) return Promise.resolve();
  const { code } = pick(ways.filter(({ enabled }) => enabled));
  const card = isCardWay(code) ? pick(now().cards.filter(({ isExpired }) => !isExpired)) : undefined;
  return CheckoutService.sendWayAndReprice({ wayCode: code, card }, () => true);
};

/** All presses on the payment step. The amount must be right after refused ones too. */
const presses: ((pick: Pick) => Promise<unknown>)[] = [
  choose,
  choose,
  (pick) => CheckoutService.setWalletUsed(pick([true, false])),
  (pick) => CheckoutService.payWithPoints(pick([0, 10, now().points?.maximum ?? 0])),
  (pick) => {
    const { number, pin } = pick(giftCardsOf(country));
    return CheckoutService.addGiftCard(number, pin);
  },
  (pick) =>
    CheckoutService.removeGiftCard(pick(['', ...getTendersAndCodes(now().cart).map(({ id = '' }) => id)])),
  (pick) => CheckoutService.addCode(pick(['WELCOME10', 'NONSENSE'])),
  () => CheckoutService.removeCode('WELCOME10'),
  (pick) => CheckoutService.priceForCard(pick(['555555', '411111', ''])),
];

/** Sum of the summary's rows. */
const sumOfRows = ({ rows }: Checkout): number => rows.reduce((sum, { amount = 0 }) => sum + amount, 0);

/** Pays the rest by card or in cash, and checks that the charged amount is the one on the button. */
async function expectCharged(pick: Pick): Promise<void> {
  const { CREDIT_CARD, COD } = wayCodes;
  const last = now().ways.filter(({ code }) => code === CREDIT_CARD || code === COD);
  if (now().total > 0) await choose(pick, last);
  const { total, ids, wayCode, cards } = now();
  expect(sumOfRows(now())).toBeCloseTo(total, 3);

  const paymentMode = total > 0 ? wayCode : isHybris ? wayCodes.ZERO_COST : wayCodes.STORE_CREDIT;
  const card = total > 0 && isCardWay(wayCode) ? cards.find(({ isExpired }) => !isExpired) : undefined;
  const outcome = await PlaceOrderService.place(
    { ...ids, total, paymentMode, subscribeNewsLetter: false, appliedVouchers: [] },
    card ? { cvv: '120', card } : {},
  );
  expect(outcome.kind).toBe('placed');
  expect(chargedNow()).toBeCloseTo(total, 3);
}

const withBaskets = Object.values(isHybris ? cast.ae : cast.kw).filter(
  (one) => one.country === country && hasBasket(one),
);

test.each(withBaskets)('the rows of $email’s order add up to its total', async (one) => {
  await enter(one);
  expect(now().total).toBeGreaterThan(0);
  expect(sumOfRows(now())).toBeCloseTo(now().total, 3);
});

test.runIf(isHybris)('points cannot pay for goods sent from another country', async () => {
  await enter(shopper);
  expect(now().points).toBeDefined();
  phone.switchTo('crossBorder', 'on');
  await sendCartHome(shopper.email);
  expect([now().isFromAbroad, now().points]).toEqual([true, undefined]);
});

const seeds = Array.from({ length: 12 }, (_, at) => at + 1);

test.each(seeds)(
  'the amount on the button is charged, whatever was pressed before (seed %i)',
  async (seed) => {
    await enter(shopper);
    const pick = dice(seed);
    const pressed = Array.from({ length: 9 }, () => pick(presses));
    // Some presses don't wait for the answer to the one before.
    for (const press of pressed) {
      const change = press(pick).catch(() => {});
      if (pick([true, false])) await change;
    }
    await CheckoutService.loadAndRepriceCheckout();
    await expectCharged(pick);
  },
);

test.each(seeds)('the amount on the button is charged also after delivery changes (%i)', async (seed) => {
  await enter(mover);
  const pick = dice(seed);
  for (let round = 0; round < 3; round += 1) {
    await moveDelivery(pick);
    for (let at = 0; at < 3; at += 1) await pick(presses)(pick).catch(() => {});
    expect(sumOfRows(now())).toBeCloseTo(now().total, 3);
  }
  await expectCharged(pick);
});

test.each([
  ['was placed', '120', 'placed', 'ordered'],
  ['waits for its bank', '124', 'pending', 'awaitsPayment'],
])('looking up an order that %s finds it, and places no second one', async (_, cvv, kind, state) => {
  await enter(shopper);
  const { ids, cards } = now();
  const card = cards.find(({ isExpired }) => !isExpired)!;
  await CheckoutService.sendWayAndReprice({ wayCode: wayCodes.CREDIT_CARD, card }, () => true);
  const request = { ...ids, total: now().total, paymentMode: wayCodes.CREDIT_CARD };
  expect((await PlaceOrderService.readSentCart(request, false)).state).toBe('open');
  expect((await PlaceOrderService.place(request, { cvv, card })).kind).toBe(kind);
  await vi.waitFor(async () =>
    expect((await PlaceOrderService.readSentCart(request, false)).state).toBe(state),
  );
  expect(ordersNow()).toHaveLength(1);
});

test('an order found late by polling ends the payment of its own cart only', async () => {
  await enter(shopper);
  const checkout = now();
  await forgetCart('another');
  expect(now()).toBe(checkout);
  await forgetCart(checkout.ids.cartId);
  expect(now()).toBeNull();
});
