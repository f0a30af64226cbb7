import { expect, test, vi } from 'vitest';
import { ConfigHelper } from '@/config/ConfigHelper';
import { getRowsWithPayments } from '@/features/cart/models/getRowsWithPayments';
import { forgetCart } from '@/features/cart/services/forgetCart';
import { CartActions } from '@/features/cart/state/CartActions';
import { wayCodes } from '@/features/orders/waysToPay';
import { AuthService } from '@/features/session/services/AuthService';
import { readCollectionPoint } from '@/features/shipping/hybris/createInitialChoice';
import { selectDeliveryDetails } from '@/features/shipping/hybris/selectDeliveryDetails';
import { dispatchAndWait } from '@/store/dispatchAndWait';
import { special } from '@/testing/catalogue';
import { giftCardsOf, sendCartHome } from '@/testing/checkout';
import { deliverBy } from '@/testing/deliverBy';
import { delivery } from '@/testing/delivery';
import { phone } from '@/testing/phone';
import { reword, sandbox } from '@/testing/sandbox';
import { shoppers } from '@/testing/shoppers';
import { charity } from '../charity/charity';
import { PlaceOrderService } from '../order/PlaceOrderService';
import { CheckoutService } from './CheckoutService';

const { email, password, country } = shoppers.gold;
const { number, pin } = giftCardsOf(country).find(({ left }) => left > 0)!;

const cardNow = () => CheckoutService.read(phone.store.getState())!.cards.find(({ isExpired }) => !isExpired);

test.each<[string, () => Promise<void>, path: string, times: number]>([
  [
    'a saved card gets a new price',
    () => CheckoutService.sendWayAndReprice({ wayCode: wayCodes.CREDIT_CARD, card: cardNow() }, () => true),
    '/paymode',
    3,
  ],
  ['a typed card gets a new price', () => CheckoutService.priceForCard('555555'), '/cardbinpromotion', 3],
  [
    'a card that was typed on an earlier visit gets no new price',
    async () => {
      await CheckoutService.priceForCard('555555');
      await CheckoutService.loadAndRepriceCheckout();
    },
    '/cardbinpromotion',
    0,
  ],
  [
    'a typed card that a saved one has replaced gets no new price',
    async () => {
      await CheckoutService.priceForCard('555555');
      await CheckoutService.sendWayAndReprice({ wayCode: wayCodes.CREDIT_CARD, card: cardNow() }, () => true);
    },
    '/cardbinpromotion',
    0,
  ],
  [
    'cash gets no new price',
    () => CheckoutService.sendWayAndReprice({ wayCode: wayCodes.COD }, () => true),
    '/paymode',
    0,
  ],
])(
  'after a code, a gift card and a donation were added one after another, %s',
  async (_, choose, path, times) => {
    await phone.begin();
    await AuthService.enter(await AuthService.signInWithPassword(email, password));
    await sendCartHome(email);
    await CheckoutService.loadAndRepriceCheckout();
    await choose();
    const requestCount = () =>
      sandbox.shared.requests.filter((request) => request.path.endsWith(path)).length;
    const before = requestCount();
    await CheckoutService.addCode('WELCOME10');
    await CheckoutService.addGiftCard(number, pin);
    const partner = await charity!.loadPartner();
    await charity!.setDonation(partner, partner.prices[0].value);
    expect(requestCount() - before).toBe(times);
  },
);

async function addDonation(): Promise<void> {
  const partner = await charity!.loadPartner();
  await charity!.setDonation(partner, partner.prices[0].value);
}

test.each([
  ['a code', () => CheckoutService.addCode('WELCOME10')],
  ['a gift card', () => CheckoutService.addGiftCard(number, pin)],
  ['points', () => CheckoutService.payWithPoints(13)],
  ['the wallet', () => CheckoutService.setWalletUsed(true)],
  ['a donation', addDonation],
])('a card that is being typed keeps its discount when %s changes the amount to pay', async (_, change) => {
  await phone.begin();
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
  await sendCartHome(email);
  await CheckoutService.loadAndRepriceCheckout();
  await CheckoutService.priceForCard('555555');
  // The back end only prices its own response for such a card.
  phone.storedCart(email).cardBin = '';
  const { total } = CheckoutService.read(phone.store.getState())!;
  await change();
  const checkout = CheckoutService.read(phone.store.getState())!;
  expect(checkout.total).not.toBe(total);
  expect(checkout.cardSaving).toBeGreaterThan(0);
});

test('the discount of a card is what it lowers the total by, whatever else does so', async () => {
  await phone.begin();
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
  await sendCartHome(email);
  await CheckoutService.loadAndRepriceCheckout();
  await CheckoutService.addCode('WELCOME10');
  await CheckoutService.addGiftCard(number, pin);
  await CheckoutService.payWithPoints(13);
  const partner = await charity!.loadPartner();
  await charity!.setDonation(partner, partner.prices[0].value);
  const totalFor = async (bin: string) => {
    await CheckoutService.priceForCard(bin);
    return CheckoutService.read(phone.store.getState())!.total;
  };
  const saving = (await totalFor('')) - (await totalFor('555555'));
  expect(saving).toBeGreaterThan(0);
  expect(CheckoutService.read(phone.store.getState())!.cardSaving).toBeCloseTo(saving, 3);
});

test('the payment step lists each delivery with its price', async () => {
  await phone.begin();
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
  await sendCartHome(email);
  const titles = CheckoutService.read(phone.store.getState())!.rows.map(({ title }) => title);
  expect(titles).toEqual(expect.arrayContaining(['Delivery', 'Delivery of large items']));
});

const collector = { customerName: 'Guest', email: 'guest@shopper.example', mobileNumber: '501234567' };

test.each([
  ['off', 'collection'],
  ['on', 'collection'],
  ['off', 'pickup'],
])('the payment step names the collection point (second form: %s, mode: %s)', async (form, mode) => {
  await phone.begin();
  phone.switchTo('secondForms', form);
  reword('"code":"collection"', `"code":"${mode}"`);
  await phone.settled(phone.add(phone.skuOf(special.standard)));
  const pointId = delivery.point('ae');
  await deliverBy({ mode: 'point', pointId, collector, slots: {} });
  const { destination } = CheckoutService.read(phone.store.getState())!;
  expect(destination).toMatchObject({ kind: 'point', name: expect.stringMatching(/\w/) });
  // It is still chosen when the shopper goes back to the delivery step.
  const { code: cartId, guid } = phone.basket();
  await dispatchAndWait((callback) => CartActions.getShippingDetails({ cartId, guid, callback }));
  const details = selectDeliveryDetails(phone.store.getState(), true)!;
  expect(readCollectionPoint(details)?.collectionPointId).toBe(pointId);
});

test('after the payment step, the delivery step still says when the order arrives', async () => {
  await phone.begin();
  await phone.settled(phone.add(phone.skuOf(special.standard)));
  await phone.askForDelivery();
  const estimate = () => selectDeliveryDetails(phone.store.getState(), true)!.cart.deliveryEstimateData;
  await deliverBy({ mode: 'point', pointId: delivery.point('ae'), collector, slots: {} });
  const firstEstimate = estimate();
  expect(firstEstimate?.deliveryEstimateMessage).toMatch(/\w/);
  await CheckoutService.loadAndRepriceCheckout();
  expect(estimate()).toEqual(firstEstimate);
});

test('a guest’s donation is added to the cart, and taken back even if the answer to it was lost', async () => {
  await phone.begin();
  await phone.settled(phone.add(phone.skuOf(special.standard)));
  await deliverBy({ mode: 'store', storeCode: delivery.store('ae').code, collector, slots: {} });
  const partner = await charity!.loadPartner();
  await charity!.setDonation(partner, partner.prices[0].value);
  expect(phone.storedCart().donation).toBe(partner.prices[0].value);
  await charity!.setDonation(partner, 0);
  sandbox.shared.faults.push({ path: '/charitydonation', times: 1, delay: 0, failure: 'lost' });
  await expect(charity!.setDonation(partner, partner.prices[0].value)).rejects.toThrow();
  expect(phone.storedCart().donation).toBeGreaterThan(0);
  await charity!.setDonation(partner, 0);
  expect(phone.storedCart().donation).toBe(0);
});

/** Changes what the back end answers to changes of the cart at this path. */
function rewriteAnswers(path: string, rewrite: (answer: object) => object): void {
  const { fetch } = sandbox;
  sandbox.fetch = async (request) => {
    const answer = await fetch(request);
    const isMeant = request.method !== 'GET' && new URL(request.url).pathname.endsWith(path);
    return isMeant && answer.ok ? Response.json(rewrite(await answer.json())) : answer;
  };
}

const giftCard = ['/giftcards', () => CheckoutService.addGiftCard(number, pin)] as const;
const points = ['/redeemPoints', () => CheckoutService.payWithPoints(13)] as const;
const cash = [
  '/paymode',
  () => CheckoutService.sendWayAndReprice({ wayCode: wayCodes.COD }, () => true),
] as const;

test.each([
  ['the cart in a record', ...giftCard, (cart: object) => ({ cart })],
  ['the cart in a record', ...points, (cart: object) => ({ cart })],
  ['an outcome', ...points, () => ({ result: true, resultCode: '0' })],
  ['an outcome', ...cash, () => ({ status: 'SUCCESS' })],
])('when %s is the answer to %s, the amount to pay is the new one', async (_, path, change, rewrite) => {
  await phone.begin();
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
  await sendCartHome(email);
  await CheckoutService.loadAndRepriceCheckout();
  const getCheckout = () => CheckoutService.read(phone.store.getState())!;
  const { total } = getCheckout();
  rewriteAnswers(path, rewrite);
  await change();
  const changed = getCheckout();
  expect(changed.total).not.toBe(total);
  await CheckoutService.reloadAndRepriceCart();
  expect(getCheckout()).toMatchObject({ total: changed.total, wayCode: changed.wayCode });
});

test('a refused gift card gives the back end’s reason, also with status 200', async () => {
  await phone.begin();
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
  await sendCartHome(email);
  await CheckoutService.loadAndRepriceCheckout();
  rewriteAnswers('/giftcards', () => ({ status: 'FAILED', message: 'This card is empty.' }));
  await expect(CheckoutService.addGiftCard(number, pin)).rejects.toThrow('This card is empty.');
});

test('banks that offer instalments stay, even if answers name only a card’s plans, and split the new total', async () => {
  await phone.begin();
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
  await sendCartHome(email);
  const listBanks = () => CheckoutService.read(phone.store.getState())!.emiBanks;
  const banks = listBanks();
  expect(banks).not.toEqual([]);
  reword('"emiBankDetails"', '"others"');
  await CheckoutService.sendWayAndReprice({ wayCode: wayCodes.CREDIT_CARD, card: cardNow() }, () => true);
  expect(listBanks()).toEqual(banks);

  const { total: fullTotal } = CheckoutService.read(phone.store.getState())!;
  for (const isWalletUsed of [true, false]) {
    await CheckoutService.setWalletUsed(isWalletUsed);
    const { total } = CheckoutService.read(phone.store.getState())!;
    expect(total < fullTotal).toBe(isWalletUsed);
    const [{ months, monthly, rate }] = listBanks()![0].plans;
    expect(rate).toBe(0);
    expect(months * monthly).toBeCloseTo(total, 1);
  }
});

test('ways to pay are open unless the back end closes them, and cash has either of its two codes', async () => {
  await phone.begin();
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
  reword('"enabled":true', '"isNew":true');
  reword('"code":"COD_PAYMENT_MODE"', '"code":"COD"');
  await sendCartHome(email);
  const { ways } = CheckoutService.read(phone.store.getState())!;
  expect(ways.filter(({ enabled }) => enabled).map(({ code }) => code)).toEqual(
    expect.arrayContaining(['CREDIT_CARD', 'COD']),
  );
});

test('with the wallet switched off its money is credit, and a switched-off provider of instalments isn’t offered', async () => {
  const wallet = vi.spyOn(ConfigHelper, 'isOvantiPayWallet').mockReturnValue(false);
  const tabby = vi.spyOn(ConfigHelper, 'isTabbyInstallmentEnabled').mockReturnValue(false);
  await phone.begin();
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
  await sendCartHome(email);
  await CheckoutService.setWalletUsed(true);
  const { cart, wallet: credit, rows, ways } = CheckoutService.read(phone.store.getState())!;
  expect(credit).toMatchObject({ kind: 'credit', used: expect.any(Number) });
  // The payment step, then the basket.
  for (const shownRows of [rows, getRowsWithPayments(cart)]) {
    expect(shownRows.map(({ title }) => title)).toContain('My credit');
    expect(shownRows.map(({ title }) => title)).not.toContain('Ovanti wallet');
  }
  expect(ways.map(({ code }) => code).join()).not.toContain('TABBY');
  for (const setting of [wallet, tabby]) setting.mockRestore();
});

test('after a refused order, the wallet still pays its part', async () => {
  await phone.begin();
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
  await sendCartHome(email);
  await CheckoutService.loadAndRepriceCheckout();
  const getCheckout = () => CheckoutService.read(phone.store.getState())!;
  for (const isUsed of [true, false]) {
    await CheckoutService.setWalletUsed(isUsed);
    const { total, wallet } = getCheckout();
    expect(wallet!.used > 0).toBe(isUsed);
    await CheckoutService.reopenCart({ wayCode: wayCodes.CREDIT_CARD, card: cardNow() });
    expect(getCheckout()).toMatchObject({ total, wallet });
  }
});

test('a refused way to pay shows the back end’s message, and changes nothing', async () => {
  await phone.begin();
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
  await sendCartHome(email);
  await CheckoutService.loadAndRepriceCheckout();
  const before = CheckoutService.read(phone.store.getState());
  const choice = CheckoutService.sendWayAndReprice({ wayCode: wayCodes.KNET }, () => true);
  await expect(choice).rejects.toThrow('This order cannot be paid that way.');
  expect(CheckoutService.read(phone.store.getState())).toEqual(before);
});

test('instalments close when the rest to pay leaves their limits', async () => {
  await phone.begin();
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
  await sendCartHome(email);
  await CheckoutService.loadAndRepriceCheckout();
  const getWay = () =>
    CheckoutService.read(phone.store.getState())!.ways.find(({ code }) => code === 'TABBY_INSTALLMENTS')!;
  const { enabled, threshold } = getWay();
  phone.storedCart(email).lines[0].quantity = 99;
  await CheckoutService.reloadAndRepriceCart();
  expect(CheckoutService.read(phone.store.getState())!.total).toBeGreaterThan(threshold);
  expect([enabled, getWay().enabled]).toEqual([true, false]);
});

test('a cart whose code comes as a number is found by its order, and forgotten with it', async () => {
  await phone.begin();
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
  await phone.settled(phone.add(phone.skuOf(special.standard)));
  const { code } = phone.storedCart(email);
  reword(`"code":"${code}"`, `"code":${code}`);
  await sendCartHome(email);
  await CheckoutService.loadAndRepriceCheckout();
  await CheckoutService.sendWayAndReprice({ wayCode: wayCodes.COD }, () => true);
  const { ids, total } = CheckoutService.read(phone.store.getState())!;
  const request = { ...ids, total, paymentMode: wayCodes.COD };
  await PlaceOrderService.place(request, {});
  await vi.waitFor(async () =>
    expect(await PlaceOrderService.readSentCart(request, false)).toMatchObject({
      state: 'ordered',
      order: {},
    }),
  );
  await forgetCart(ids.cartId);
  expect(CheckoutService.read(phone.store.getState())).toBeNull();
});
