import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { beforeEach, describe, expect, onTestFinished, test, vi } from 'vitest';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { ordersAwaitingOutcome } from '@/features/cart/services/ordersAwaitingOutcome';
import { CartActions } from '@/features/cart/state/CartActions';
import { CartSelector } from '@/features/cart/state/CartSelector';
import { cartState } from '@/features/cart/state/sharedCartSelector';
import { wayCodes } from '@/features/orders/waysToPay';
import { CheckoutService } from '@/features/payment/checkout/CheckoutService';
import type { OpenPayment } from '@/features/payment/order/orderOutcome';
import { PlaceOrderService } from '@/features/payment/order/PlaceOrderService';
import { showOutcomeAndUpdateCart } from '@/features/payment/order/showOutcomeAndUpdateCart';
import { AuthService } from '@/features/session/services/AuthService';
import { UserSelector } from '@/features/session/state/UserSelector';
import { readModel, writeModel } from '@/models/model';
import { NavigationService } from '@/navigation/NavigationService';
import { isHybris } from '@/root';
import { CommonActions } from '@/store/CommonActions';
import type { RequestResult } from '@/store/request';
import { allQuiet } from '@/testing/allQuiet';
import { catalogue, hybrisCode, special } from '@/testing/catalogue';
import { answerOn, readPageAddress, typedCard } from '@/testing/checkout';
import { phone } from '@/testing/phone';
import { renderScreen } from '@/testing/render';
import { reword, sandbox } from '@/testing/sandbox';
import { holdAnswers, holdBack } from '@/testing/shop';
import { shoppers } from '@/testing/shoppers';
import { PhoneNumberUtils } from '@/utils/PhoneNumberUtils';
import { GiftCardListResponse } from './models/GiftCardCart';
import type { GiftCardProductDetail } from './models/GiftCardProductDetail';
import { AddGiftCardScreen } from './screens/AddGiftCardScreen';
import { GiftCardAddContactDetailsScreen } from './screens/GiftCardAddContactDetailsScreen';
import { GiftCardDetailsScreen } from './screens/GiftCardDetailsScreen';
import { GiftCardListScreen } from './screens/GiftCardListScreen';
import { GiftCardService } from './services/GiftCardService';
import { loadAmounts } from './services/loadAmounts';
import { GiftCardActions, type NewGiftCard } from './state/GiftCardActions';
import { GiftCardSelector } from './state/GiftCardSelector';
import { initialGiftCardState } from './state/giftCardReducer';

const { giftCard, standard } = special;
const [design] = giftCard.colours;
const codeOf = (code: string) => (isHybris ? hybrisCode(giftCard, code) : code);

const state = () => phone.store.getState();
const giftCardState = () => state().giftCard;

const cardFor = (recipientName: string, amount = 1): NewGiftCard => ({
  productCode: codeOf(design.skus[amount].sku),
  skinCode: codeOf(design.id),
  recipientName,
  recipientEmail: 'mona@example.com',
  message: 'Well done',
});

const ask = (make: (callback: (result: RequestResult) => void) => { type: string }): Promise<RequestResult> =>
  new Promise((callback) => phone.store.dispatch(make(callback)));

let product: GiftCardProductDetail;

function add(name: string, amount?: number): Promise<RequestResult> {
  phone.store.dispatch(GiftCardActions.productChosen(product));
  return ask((callback) => GiftCardActions.addGiftCard({ data: cardFor(name, amount), callback }));
}

const sender = { customerName: 'Salma Habib', email: 'salma@example.com', mobileNumber: '501234567' };

const cartId = () => GiftCardSelector.giftCardCart(state())?.cartId;

async function loadCards(): Promise<string[]> {
  await ask((callback) => GiftCardActions.loadOrCreateCart({ callback }));
  return (GiftCardSelector.giftCardList(state()) ?? [])
    .map(({ recipientName, basePrice, message }) => `${recipientName} ${basePrice.value} ${message}`)
    .sort();
}

beforeEach(async () => {
  await phone.begin();
  product = await GiftCardService.loadGiftCard(codeOf(design.id));
});

test('each design has its picture and its amounts', async () => {
  const [, other] = giftCard.colours;
  expect(await loadAmounts(product, codeOf(other.id))).toMatchObject(
    other.skus.map(({ sku }) => ({ productCode: codeOf(sku) })),
  );
  expect(await loadAmounts(product, '')).toEqual(product.denominations);
  product = await GiftCardService.loadGiftCard(codeOf(other.id));
  expect(product.egiftCardSkinCode).toBe(codeOf(other.id));
  expect(product.designs.map(({ name }) => name)).toEqual(['Celebration', 'Thank You']);
  expect(product.designs[1].picture).toContain('giftcard_teal');
  const amounts = product.denominations.map(({ label, productCode }) => [label, productCode]);
  const label = isHybris ? '250' : 'AED\u00a0250';
  expect(amounts[2]).toEqual([label, codeOf(other.skus[2].sku)]);
});

test('cards added at the same time are in one cart, and each can be changed and removed', async () => {
  expect(await Promise.all([add('Mona'), add('Omar', 2)])).toMatchObject([
    { status: true },
    { status: true },
  ]);
  expect(await loadCards()).toEqual(['Mona 100 Well done', 'Omar 250 Well done']);
  const [mona, omar] = [...GiftCardSelector.giftCardList(state())!].sort((one, other) =>
    one.recipientName.localeCompare(other.recipientName),
  );

  const data = { ...cardFor('Omar Said', 3), message: '' };
  await ask((callback) =>
    GiftCardActions.updateGiftCard({ cartEntryNumber: omar.cartEntryNumber, data, callback }),
  );
  await ask((callback) =>
    GiftCardActions.deleteGiftCard({ cartEntryNumber: mona.cartEntryNumber, callback }),
  );
  expect(await loadCards()).toEqual(['Omar Said 500 ']);
  expect(GiftCardSelector.giftCardTotal(state())).toBe(500);
});

test('the cards’ total is known although the cart leaves it out', async () => {
  await add('Mona');
  reword(isHybris ? '"totalPrice":' : '"total":', '"other":');
  await loadCards();
  expect(GiftCardSelector.giftCardTotal(state())).toBe(100);
});

async function rename(name: string): Promise<RequestResult> {
  const [{ cartEntryNumber }] = GiftCardSelector.giftCardList(state())!;
  return ask((callback) =>
    GiftCardActions.updateGiftCard({ cartEntryNumber, data: cardFor(name), callback }),
  );
}

test.each([
  ['further card', () => add('Omar'), ['Mona 100 Well done', 'Omar 100 Well done']],
  ['changed recipient', () => rename('Sara'), ['Sara 100 Well done']],
])('a list that doesn’t show a %s yet is not believed', async (_, change, cards) => {
  await add('Mona');
  await loadCards();
  const isList = ({ method, url }: Request) =>
    method === 'GET' && url.includes(isHybris ? '/giftCardCartDetails' : `/cart/${cartId()}`);
  const { fetch } = sandbox;
  let lastList = '';
  sandbox.fetch = async (request) => {
    const answer = await fetch(request);
    if (isList(request)) lastList = await answer.clone().text();
    return answer;
  };
  await loadCards();
  const formerList = lastList;
  await change();
  sandbox.fetch = async (request) => {
    if (!isList(request)) return fetch(request);
    sandbox.fetch = fetch;
    return new Response(formerList, { headers: { 'content-type': 'application/json' } });
  };
  expect(await loadCards()).toEqual(cards);
});

test('a card that came without a number is not removed, as another one could be hit', async () => {
  await add('Mona');
  const result = await ask((callback) => GiftCardActions.deleteGiftCard({ cartEntryNumber: '', callback }));
  expect(result.status).toBe(false);
  expect(await loadCards()).toHaveLength(1);
});

test('a card whose purchase has ended is neither removed nor looked for in a new cart', async () => {
  await add('Mona');
  phone.store.dispatch(GiftCardActions.forgetGiftCards());
  const failure = { status: false };
  expect(
    await ask((callback) => GiftCardActions.deleteGiftCard({ cartEntryNumber: 0, callback })),
  ).toMatchObject(failure);
  expect(await ask((callback) => GiftCardActions.loadOrCreateCart({ callback }))).toMatchObject(failure);
  expect(cartId()).toBeUndefined();
});

test.each(['lost', 'error'] as const)('pressing again after “%s” adds the card once', async (failure) => {
  await add('Omar');
  const path = isHybris ? '/addGiftCard' : '/items';
  sandbox.shared.faults.push({ path, times: 1, delay: 0, failure });
  expect(await add('Mona')).toMatchObject({ status: false });
  expect(await add('Mona')).toMatchObject({ status: true });
  expect(await loadCards()).toEqual(['Mona 100 Well done', 'Omar 100 Well done']);
});

test.each([
  ['the cart', 'initGiftCardCart', 'add'],
  ['the chosen cards', 'giftCardCartDetails', 'read'],
])('after %s could not be loaded, the next try works', async (_, path, what) => {
  if (what === 'read') await add('Mona');
  for (const failure of ['null', 'empty'] as const) {
    sandbox.shared.faults.push({ path: isHybris ? path : '/cart', times: 1, delay: 0, failure });
    const { status } =
      what === 'add'
        ? await add('Mona')
        : await ask((callback) => GiftCardActions.loadOrCreateCart({ callback }));
    expect(status).toBe(false);
  }
  if (what === 'add') expect(await add('Mona')).toMatchObject({ status: true });
  expect(await loadCards()).toEqual(['Mona 100 Well done']);
});

test('when the cart has expired, the chosen cards and the next one are put into another', async () => {
  await add('Mona');
  await loadCards();
  phone.switchTo('carts', 'vanish now');
  expect(await add('Omar')).toMatchObject({ status: true });
  phone.switchTo('carts', 'vanish now');
  expect(await loadCards()).toEqual(['Mona 100 Well done', 'Omar 100 Well done']);
});

const signIn = async () => {
  const { email, password } = isHybris ? shoppers.layla : shoppers.kuwaiti;
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
};

test('cards can be bought after a refused payment, although the shop has closed their cart', async () => {
  phone.switchTo('secondForms', 'on');
  await signIn();
  await add('Mona');
  await loadCards();
  await GiftCardService.beginPayment(cartId()!, sender, () => false);
  await CheckoutService.loadAndRepriceCheckout();
  const { ids, total } = CheckoutService.read(state())!;
  const { card, record } = typedCard({
    number: '4111111111111111',
    holder: 'Salma Habib',
    month: '12',
    year: '2039',
    cvv: '121',
    isKept: false,
  });
  const request = { ...ids, total, paymentMode: wayCodes.CREDIT_CARD };
  const secrets = { card, cvv: '121', gatewayRecord: isHybris ? undefined : record };
  const outcome = await PlaceOrderService.place(request, secrets);
  await answerOn(readPageAddress(outcome as OpenPayment), 'refuse');
  // Closes the payment step.
  expect(await CheckoutService.reopenCart({ wayCode: wayCodes.CREDIT_CARD })).toBe(false);
  expect(await loadCards()).toEqual(['Mona 100 Well done']);
  expect(await add('Omar')).toMatchObject({ status: true });
  expect(await loadCards()).toEqual(['Mona 100 Well done', 'Omar 100 Well done']);
});

test('a card that was added before the app was closed is not bought twice', async () => {
  await signIn();
  await add('Omar');
  sandbox.shared.faults.push({
    path: isHybris ? '/addGiftCard' : '/items',
    times: 1,
    delay: 0,
    failure: 'lost',
  });
  expect(await add('Mona', 2)).toMatchObject({ status: false });
  phone.restart();
  await AuthService.restore();
  expect(await add('Mona', 2)).toMatchObject({ status: true });
  expect(await loadCards()).toEqual(['Mona 250 Well done']);
});

describe('a guest who signs in keeps the chosen cards', () => {
  const opening = isHybris ? '/initGiftCardCart' : '/cart';
  const adding = isHybris ? '/addGiftCard' : '/items';
  let cards: string[];
  let guestCart: string | undefined;
  beforeEach(async () => {
    await add('Mona');
    await add('Omar', 2);
    cards = await loadCards();
    guestCart = cartId();
  });

  test('in the account’s cart, with a card that is added meanwhile', async () => {
    const letThrough = holdBack(({ url }) => url.includes(adding));
    await signIn();
    const addition = add('Sara', 3);
    await allQuiet();
    letThrough();
    expect(await addition).toMatchObject({ status: true });
    expect(cartId()).not.toBe(guestCart);
    expect(await loadCards()).toEqual([...cards, 'Sara 500 Well done']);
  });

  test.each([
    ['the cart could not be created', opening, 'error'],
    ['the answer to adding the first card was lost', adding, 'lost'],
    ['adding the first card failed', adding, 'error'],
  ] as const)('each once, as soon as another card is added, after %s', async (_, path, failure) => {
    sandbox.shared.faults.push({ path, times: 9, delay: 0, failure });
    await signIn();
    await vi.waitFor(() => expect(GiftCardSelector.giftCardListError(state())).toBeTruthy());
    sandbox.shared.faults.length = 0;
    expect(await add('Sara', 3)).toMatchObject({ status: true });
    expect(await loadCards()).toEqual([...cards, 'Sara 500 Well done']);
  });

  test('and is told which of them is refused', async () => {
    const showError = vi.spyOn(AlertHelper, 'error');
    onTestFinished(() => showError.mockRestore());
    const list = readModel(GiftCardListResponse, giftCardState().giftCards!);
    const [mona, omar] = [...list.giftCardEntries]
      .sort((one, other) => one.recipientName.localeCompare(other.recipientName))
      .map((entry) => writeModel(entry));
    const giftCardEntries = [{ ...mona, skinCode: 'no longer sold' }, omar];
    const changedList = readModel(GiftCardListResponse, { giftCardEntries });
    phone.store.dispatch(GiftCardActions.loadOrCreateCart.done(changedList));
    await signIn();
    await vi.waitFor(() => expect(cartId()).toBeTruthy());
    expect(await loadCards()).toEqual(cards.slice(1));
    expect(showError).toHaveBeenCalledExactlyOnceWith({ message: 'The card for Mona won’t be bought.' });
  });
});

describe('cards that may already be ordered are not paid again', () => {
  const order = async () => {
    await GiftCardService.beginPayment(cartId()!, sender, () => false);
    await CheckoutService.loadAndRepriceCheckout();
    const { ids, total } = CheckoutService.read(state())!;
    return ordersAwaitingOutcome.add({ ...ids, total, paymentMode: wayCodes.CREDIT_CARD });
  };
  beforeEach(async () => {
    const showAlert = vi.spyOn(AlertHelper, 'showAlert').mockReturnValue();
    return () => showAlert.mockRestore();
  });

  test.each([
    ['a guest whose order is then placed', false, 'placed'],
    ['a guest whose order is then refused', false, 'refused'],
    ['a member whose order is then placed', true, 'placed'],
  ])('after the sign-in of %s', async (_, isMember, outcome) => {
    if (isMember) await signIn();
    await add('Mona');
    await loadCards();
    const unfinishedOrder = await order();
    onTestFinished(async () => void (await ordersAwaitingOutcome.remove(unfinishedOrder)));
    await signIn();
    expect(await add('Omar')).toMatchObject({ status: false });
    expect(cartId()).toBeUndefined();
    if (outcome === 'placed') {
      await showOutcomeAndUpdateCart(unfinishedOrder.request, { kind: 'placed' });
      expect(GiftCardSelector.isEmpty(state())).toBe(true);
    } else {
      await ordersAwaitingOutcome.remove(unfinishedOrder);
      await showOutcomeAndUpdateCart(unfinishedOrder.request, { kind: 'refused' });
      await vi.waitFor(() => expect(GiftCardSelector.giftCardListError(state())).toBe(''));
      expect(await add('Omar')).toMatchObject({ status: true });
      expect(await loadCards()).toEqual(['Mona 100 Well done', 'Omar 100 Well done']);
    }
  });

  test('and no card can be added to them', async () => {
    await add('Mona');
    const unfinishedOrder = await order();
    expect(await add('Omar')).toMatchObject({ status: false });
    await ordersAwaitingOutcome.remove(unfinishedOrder);
    expect(await loadCards()).toEqual(['Mona 100 Well done']);
  });

  test('when the outcome is known only after they were copied to the account’s cart', async () => {
    await add('Mona');
    await loadCards();
    const unfinishedOrder = await order();
    await ordersAwaitingOutcome.remove(unfinishedOrder);
    await signIn();
    await vi.waitFor(() => expect(cartId()).toBeTruthy());
    await showOutcomeAndUpdateCart(unfinishedOrder.request, { kind: 'pending' });
    expect(GiftCardSelector.isEmpty(state())).toBe(true);
    // The next purchase may get the cart that had the copies.
    await add('Omar');
    await loadCards();
    await showOutcomeAndUpdateCart({ ...unfinishedOrder.request, cartId: cartId()! }, { kind: 'placed' });
    expect(GiftCardSelector.isEmpty(state())).toBe(true);
  });

  test('but cards that were added to their copies can be bought', async () => {
    await add('Mona');
    await add('Omar', 2);
    await loadCards();
    const unfinishedOrder = await order();
    await ordersAwaitingOutcome.remove(unfinishedOrder);
    await signIn();
    await vi.waitFor(() => expect(cartId()).toBeTruthy());
    await add('Sara');
    await add('Mona');
    await GiftCardService.beginPayment(cartId()!, sender, () => false);
    await showOutcomeAndUpdateCart(unfinishedOrder.request, { kind: 'placed' });
    // The payment that was begun included the copies.
    expect(cartState(state()).separateCart).toBeNull();
    await vi.waitFor(() => expect(cartId()).toBeTruthy());
    expect(await loadCards()).toEqual(['Mona 100 Well done', 'Sara 100 Well done']);
  });
});

test.each([
  ['the only card', [], ['Mona 100 Well done']],
  ['a further card', ['Omar', 'Sara'], ['Mona 100 Well done', 'Omar Said 250 Well done']],
])('%s is kept at sign-in although the list was not loaded after adding it', async (_, names, cards) => {
  for (const name of names) await add(name);
  if (names.length > 0) {
    await loadCards();
    const list = GiftCardSelector.giftCardList(state())!;
    const [omar, sara] = names.map((name) => list.find(({ recipientName }) => recipientName === name)!);
    for (const data of [cardFor('Omar S'), cardFor('Omar Said', 2)]) {
      await ask((callback) =>
        GiftCardActions.updateGiftCard({ cartEntryNumber: omar.cartEntryNumber, data, callback }),
      );
    }
    await ask((callback) =>
      GiftCardActions.deleteGiftCard({ cartEntryNumber: sara.cartEntryNumber, callback }),
    );
  }
  await add('Mona');
  await signIn();
  await vi.waitFor(() => expect(cartId()).toBeTruthy());
  expect(await loadCards()).toEqual(cards);
});

test('a guest’s cart opened after the sign-in is not used for the member', async () => {
  const isOpening = async (request: Request) =>
    /initGiftCardCart/.test(request.url) || /GIFT_CARD/.test(await request.text());
  const letThrough = holdAnswers(isOpening);
  const late = add('Mona');
  await allQuiet();
  await signIn();
  letThrough();
  expect(await late).toMatchObject({ status: false });
  expect(await add('Mona')).toMatchObject({ status: true });
  expect(await loadCards()).toHaveLength(1);
});

describe('the page for the details of the buyer', () => {
  const route = 'giftCardAddContactDetailsScreen';
  const openPage = () => act(async () => NavigationService.navigationToScreen(route));
  beforeEach(async () => {
    await add('Mona');
    await loadCards();
    const others = { [route]: GiftCardAddContactDetailsScreen, payment: () => 'The payment' };
    await renderScreen(() => null, { store: phone.store, others });
    await openPage();
  });

  test('opens the payment at the second press after the shop has lost the cart', async () => {
    const { customerName, email, mobileNumber } = sender;
    const fields = { Name: customerName, Email: email, Number: mobileNumber };
    for (const [field, value] of Object.entries(fields))
      await act(
        async () => void fireEvent.change(screen.getByTestId(`txtCollector${field}`), { target: { value } }),
      );
    await act(async () => void phone.store.dispatch(GiftCardActions.senderProved(true)));
    phone.switchTo('carts', 'vanish now');
    const press = () => act(async () => void fireEvent.click(screen.getByTestId('btnProceedToPayment')));
    await press();
    await act(allQuiet);
    await press();
    expect(await screen.findByText('The payment')).toBeTruthy();
  });

  test('closes once a late answer says that the cards are ordered; the next purchase begins anew', async () => {
    await GiftCardService.beginPayment(cartId()!, sender, () => false);
    await CheckoutService.loadAndRepriceCheckout();
    const { ids, total } = CheckoutService.read(state())!;
    const request = { ...ids, total, paymentMode: wayCodes.CREDIT_CARD };
    await act(async () => showOutcomeAndUpdateCart(request, { kind: 'pending' }));
    await waitFor(() => expect(screen.queryByTestId('txtCollectorName')).toBeNull());
    expect(await add('Omar')).toMatchObject({ status: true });
    expect(await loadCards()).toEqual(['Omar 100 Well done']);
  });

  test('keeps what was typed when the shopper goes back and opens it again', async () => {
    const name = screen.getByTestId('txtCollectorName');
    await act(async () => void fireEvent.change(name, { target: { value: 'Salma Habib' } }));
    await act(async () => NavigationService.goBack());
    await waitFor(() => expect(screen.queryByTestId('txtCollectorName')).toBeNull());
    await openPage();
    expect(screen.getByDisplayValue('Salma Habib')).toBeTruthy();
  });

  test('shows the cards after a retry when copying them at the sign-in failed', async () => {
    const path = isHybris ? '/addGiftCard' : '/items';
    sandbox.shared.faults.push({ path, times: 1, delay: 0, failure: 'lost' });
    await act(signIn);
    await act(async () => void fireEvent.click(await screen.findByTestId('btnRetry')));
    const isOff = () => screen.getByTestId('btnProceedToPayment').getAttribute('aria-disabled');
    await waitFor(() => expect(isOff()).not.toBe('true'));
    expect(await loadCards()).toEqual(['Mona 100 Well done']);
  });

  test('is filled in for a guest who has typed nothing and signs in', async () => {
    await act(async () => NavigationService.goBack());
    await waitFor(() => expect(screen.queryByTestId('txtCollectorName')).toBeNull());
    await act(signIn);
    const { email, firstName, mobileNumber } = UserSelector.getUserProfile(state())!;
    await openPage();
    const fieldValue = (id: string) => (screen.getByTestId(id) as HTMLInputElement).value;
    expect(fieldValue('txtCollectorName')).toContain(firstName);
    expect(fieldValue('txtCollectorEmail')).toBe(email);
    expect(fieldValue('txtCollectorNumber')).toBe(PhoneNumberUtils.numberHere(mobileNumber));
  });
});

test('a guest who signs in while a card is loading sees it', async () => {
  const letThrough = holdBack(({ url }) => /giftcard|catalog/.test(url));
  await renderScreen(GiftCardDetailsScreen, { store: phone.store, params: { code: codeOf(design.id) } });
  const { email, password } = isHybris ? shoppers.layla : shoppers.kuwaiti;
  await act(async () => AuthService.enter(await AuthService.signInWithPassword(email, password)));
  letThrough();
  expect(await screen.findByText(giftCard.name.en)).toBeTruthy();
});

test('a late response for a finished purchase does not change the next one', async () => {
  await add('Mona');
  const letThrough = holdBack(({ url }) => /giftCardCartDetails|cart/.test(url));
  const callback = vi.fn();
  phone.store.dispatch(GiftCardActions.loadOrCreateCart({ callback }));
  phone.store.dispatch(GiftCardActions.forgetGiftCards());
  letThrough();
  await phone.settled(callback);
  expect(callback).toHaveBeenCalledOnce();
  expect(giftCardState()).toEqual(initialGiftCardState);
});

test.each([
  ['of a guest stays as it is while the cards are paid', false, false],
  ['of a member stays as it is while the cards are paid', false, true],
  ['can be paid when the shopper returns to it while the payment of the cards is opening', true, false],
])('the basket %s', async (_, turnsToBasket, isMember) => {
  const { email, password } = isHybris ? shoppers.layla : shoppers.kuwaiti;
  if (isMember) await AuthService.enter(await AuthService.signInWithPassword(email, password));
  await phone.settled(phone.add(phone.skuOf(standard)));
  await phone.read();
  const { code } = phone.basket();
  const pieces = phone.pieces();
  const readDelivery = () => {
    const { mode, delivery, recipient } = phone.storedCart(isMember ? email : undefined);
    return structuredClone({ mode, delivery, recipient });
  };
  const delivery = readDelivery();
  await add('Mona', 2);
  const isPaymentRequest = vi.fn((url: string) => /billingdetails|fulfillment/i.test(url));
  const letThrough = holdBack(({ url }) => isPaymentRequest(url));
  const payment = GiftCardService.beginPayment(cartId()!, sender, () => false).catch(() => undefined);
  await vi.waitFor(() => expect(isPaymentRequest).toHaveReturnedWith(true));
  if (turnsToBasket) phone.store.dispatch(CartActions.setSeparateCart(null));
  letThrough();
  await payment;
  expect(CartSelector.getCart(state())?.code).toBe(code);
  expect(phone.pieces()).toEqual(pieces);
  expect(CartSelector.getBillingDetails(state()) === null).toBe(turnsToBasket || !isHybris);
  // As after a refused card.
  if (!turnsToBasket) await CheckoutService.reopenCart({ wayCode: wayCodes.CREDIT_CARD });
  expect(readDelivery()).toEqual(delivery);
});

test('gift cards can be paid while it is unknown whether the basket was ordered', async () => {
  await phone.settled(phone.add(phone.skuOf(standard)));
  await phone.read();
  const { code, guid } = phone.basket();
  await add('Mona', 2);
  await ordersAwaitingOutcome.add({ cartId: code, guid, total: 0, paymentMode: '' });
  await GiftCardService.beginPayment(cartId()!, sender, () => false);
  await CheckoutService.loadAndRepriceCheckout();
  await CheckoutService.sendWayAndReprice({ wayCode: wayCodes.CREDIT_CARD }, () => true);
  await loadCards();
  expect(CheckoutService.read(state())!.total).toBe(GiftCardSelector.giftCardTotal(state()));
});

test.runIf(isHybris)('after a removal, no card can be changed before the list has loaded', async () => {
  for (const name of ['Mona', 'Omar', 'Sara']) await add(name);
  await renderScreen(GiftCardListScreen, { store: phone.store });
  const press = (button: HTMLElement) => act(async () => void fireEvent.click(button));
  const mona = await screen.findByRole('button', { name: 'Remove the card for Mona' });
  await waitFor(() => expect(mona.getAttribute('aria-disabled')).not.toBe('true'));
  await press(mona);
  sandbox.shared.faults.push({ path: 'giftCardCartDetails', times: 1, delay: 0, failure: 'lost' });
  await press(await screen.findByRole('button', { name: 'Remove' }));
  await waitFor(() => expect(sandbox.shared.faults).toEqual([]));
  await waitFor(() => expect(GiftCardSelector.giftCardListLoading(state())).toBe(false));
  expect(screen.queryAllByTestId('btnDeleteGiftCard')).toEqual([]);
  await press(screen.getByTestId('btnRetry'));
  expect(await screen.findAllByTestId('btnDeleteGiftCard')).toHaveLength(2);
});

test('the shopper hears once that the order has as many cards as it can', async () => {
  const notice = vi.spyOn(AlertHelper, 'success');
  const limit = isHybris ? '"giftCardCartEntryLimit"' : '"itemLimit"';
  reword(limit, `${limit}:2,"other"`);
  await add('Mona');
  await loadCards();
  await add('Omar');
  await renderScreen(GiftCardListScreen, { store: phone.store, params: { isChanged: true } });
  await act(allQuiet);
  expect(notice.mock.calls).toEqual([[{ message: 'You can buy up to 2 gift cards per order.' }]]);
});

test('another card can be chosen after the only one is removed, even if the limit is unknown', async () => {
  reword(isHybris ? '"giftCardCartEntryLimit"' : '"itemLimit"', '"other"');
  await add('Mona');
  await loadCards();
  const [{ cartEntryNumber }] = GiftCardSelector.giftCardList(state())!;
  await ask((callback) => GiftCardActions.deleteGiftCard({ cartEntryNumber, callback }));
  await renderScreen(GiftCardListScreen, { store: phone.store });
  const isOff = () => screen.getByTestId('btnAddAnotherGiftCard').getAttribute('aria-disabled');
  await waitFor(() => expect(isOff()).not.toBe('true'));
});

test('a card that was being changed cannot overwrite one of a later purchase', async () => {
  const begin = async (name: string) => {
    await add(name);
    await loadCards();
  };
  await begin('Mona');
  const [{ cartEntryNumber }] = GiftCardSelector.giftCardList(state())!;
  await renderScreen(AddGiftCardScreen, { store: phone.store, params: { cartEntryNumber } });
  expect(await screen.findByDisplayValue('Mona')).toBeTruthy();
  await act(async () => {
    phone.store.dispatch(GiftCardActions.forgetGiftCards());
    await begin('Omar');
  });
  expect(screen.queryByDisplayValue('Mona')).toBeNull();
});

describe('after a product was opened elsewhere,', () => {
  const code = codeOf(design.id);
  const open = () =>
    renderScreen(GiftCardDetailsScreen, {
      store: phone.store,
      params: { code },
      others: { home: () => null },
    });
  const openProductElsewhere = async () => {
    await act(async () => NavigationService.navigationToScreen('home'));
    await act(async () => void phone.store.dispatch(CommonActions.resetProductState()));
    await act(async () => NavigationService.goBack());
  };
  const ready = () =>
    waitFor(() =>
      expect(screen.getByTestId('btnSaveGiftCard').getAttribute('aria-disabled')).not.toBe('true'),
    );

  test('the chosen cards are still there', async () => {
    await add('Mona');
    await open();
    await openProductElsewhere();
    expect(await loadCards()).toEqual(['Mona 100 Well done']);
  });

  test('a gift card still has the amounts of its chosen design', async () => {
    await open();
    const [, other] = giftCard.colours;
    const choice = await screen.findByTestId(`design_${codeOf(other.id)}`);
    await act(async () => void fireEvent.click(choice));
    await ready();
    await openProductElsewhere();
    await ready();
    expect(screen.getAllByTestId(/^btnSizeVariant_/)).toHaveLength(other.skus.length);
  });

  test('a gift card shows its own details again when the shopper comes back from another one', async () => {
    const other = catalogue().products.find(({ item, id }) => item === 'egiftcard' && id !== giftCard.id)!;
    await renderScreen(GiftCardDetailsScreen, {
      store: phone.store,
      params: { code },
      others: { giftCardDetails: GiftCardDetailsScreen },
    });
    await ready();
    const id = other.colours[0].id;
    const params = { code: isHybris ? hybrisCode(other, id) : id };
    await act(async () => NavigationService.navigationToScreen('giftCardDetails', params));
    await screen.findByText(other.name.en);
    await act(async () => NavigationService.goBack());
    await ready();
    expect(screen.queryByText(other.name.en)).toBeNull();
    expect(screen.getByText(giftCard.name.en)).toBeTruthy();
  });

  test('a gift card that was still loading is shown', async () => {
    const letThrough = holdBack(({ url }) => /giftcard|catalog/.test(url));
    await open();
    await openProductElsewhere();
    letThrough();
    await ready();
  });
});
