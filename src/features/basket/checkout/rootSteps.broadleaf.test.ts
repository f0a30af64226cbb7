import { beforeEach, expect, test } from 'vitest';
import { ConfigHelper } from '@/config/ConfigHelper';
import { placeholderAddress } from '@/features/address/book/broadleaf/placeholderAddress';
import { getCurrentCart } from '@/features/cart/broadleaf/cartInStore';
import { sendAndStoreFulfillment } from '@/features/cart/broadleaf/sendAndStoreFulfillment';
import { orderChoices } from '@/features/cart/state/orderChoices';
import { ExperimentActions } from '@/features/experiments/state/ExperimentActions';
import { appointmentText } from '@/features/orders/models/arrivalText';
import { wayCodes } from '@/features/orders/waysToPay';
import { CheckoutService } from '@/features/payment/checkout/CheckoutService';
import { AuthService } from '@/features/session/services/AuthService';
import { pickOptionOrFallback } from '@/features/shipping/broadleaf/fulfillmentOptions';
import { getLastOrRebuiltRequest } from '@/features/shipping/broadleaf/fulfillmentRequest';
import { storeKey } from '@/features/storeLocator/storeList';
import { windowText } from '@/models/delivery/Slot';
import { readModel } from '@/models/model';
import { StoreModel } from '@/models/StoreModel';
import { special } from '@/testing/catalogue';
import { sendCartHome } from '@/testing/checkout';
import { delivery } from '@/testing/delivery';
import { phone } from '@/testing/phone';
import { runAs } from '@/testing/runAs';
import { answerWith, reword, sandbox } from '@/testing/sandbox';
import { accountOf, shoppers } from '@/testing/shoppers';
import { rootGates, startAndTrySkippingDelivery } from './rootSteps.broadleaf';

beforeEach(phone.begin);

async function signIn(isSkipped: boolean): Promise<void> {
  sandbox.shared.settingsOf('monetate').switches.SkipShipping = isSkipped ? 'visible' : 'absent';
  const { email, password } = shoppers.layla;
  await AuthService.enter(await AuthService.signInWithPassword(email, password), { basketLogin: true });
  await phone.read();
  await new Promise<void>((callback) =>
    phone.store.dispatch(ExperimentActions.fetchSkipShippingExperience({ callback })),
  );
}

const SKIPPED = {
  skipShipping: true,
  modeOfDelivery: 'HD',
  selectedSlotDetails: '',
  slotId: '',
  isReschedule: false,
};

test('a shopper with a default address skips the delivery step where the experiment says so', async () => {
  await signIn(true);
  expect(await startAndTrySkippingDelivery()).toEqual(SKIPPED);
  expect(phone.storedCart(shoppers.layla.email)?.delivery).toMatchObject({ address: { isDefault: true } });
});

test('a shopper who has chosen a store sees the delivery step until the cart has it, too', async () => {
  await signIn(true);
  const store = delivery.store(ConfigHelper.getCountryCode() as 'kw');
  const storeCode = storeKey(readModel(StoreModel, delivery.recordOf(store)));
  orderChoices.change(phone.basket().code, { delivery: { mode: 'store', storeCode, slots: {} } });
  expect(await startAndTrySkippingDelivery()).toBeUndefined();
  await sendAndStoreFulfillment({
    type: 'PICKUP',
    inventoryLocationReference: storeCode,
    fulfillmentOption: pickOptionOrFallback([], { mode: 'store' }),
    address: {
      firstName: 'Mona',
      emailAddress: 'mona@shopper.example',
      phonePrimary: { phoneNumber: '50012345' },
    },
  });
  expect(await startAndTrySkippingDelivery()).toEqual({ ...SKIPPED, modeOfDelivery: 'CNC' });
});

test.each([
  ['door', { line1: 'Villa 77' }],
  ['area', { area: 'DXB03' }],
  ['phone number', { phone: '971509998877' }],
])(
  'a shopper who has changed the %s of the cart’s address in the account sees the delivery step',
  async (_, change) => {
    await signIn(true);
    expect(await startAndTrySkippingDelivery()).toEqual(SKIPPED);
    Object.assign(accountOf(shoppers.layla).addresses.find(({ isDefault }) => isDefault)!, change);
    expect(await startAndTrySkippingDelivery()).toBeUndefined();
  },
);

test('without the experiment, or when starting the checkout fails, the delivery step is not skipped', async () => {
  await signIn(false);
  expect(await startAndTrySkippingDelivery()).toBeUndefined();
  await signIn(true);
  sandbox.shared.faults.push({ path: '/start/', times: 1, delay: 0, failure: 'error' });
  expect(await startAndTrySkippingDelivery()).toBeUndefined();
});

async function addLargeItem() {
  await signIn(true);
  await sendCartHome(shoppers.layla.email);
  await phone.settled(phone.add(phone.skuOf(special.largeItem)));
  reword('"skipShippingPage":', '"skipShippingPage":true,"other":');
  return phone.storedCart(shoppers.layla.email);
}

test.each([
  ['skips the delivery step, and the payment step knows the time, if the cart shows it', 'off'],
  ['sees the delivery step if the cart doesn’t show the time', 'on'],
])('a shopper who has booked a time for a large item %s', async (_, names) => {
  const cart = await addLargeItem();
  const slot = delivery.slot(cart.area);
  Object.assign(cart, { slot });
  phone.switchTo('agreedNames', names);
  const selectedSlotDetails = appointmentText(
    slot.date,
    windowText({ startTime: slot.from, endTime: slot.to }),
  );
  expect(await startAndTrySkippingDelivery()).toEqual(
    names === 'off' ? { ...SKIPPED, selectedSlotDetails, slotId: slot.id } : undefined,
  );
});

test('a shopper who has booked a time on this phone skips the delivery step, even if the cart doesn’t show it', async () => {
  phone.switchTo('agreedNames', 'off');
  const cart = await addLargeItem();
  Object.assign(cart, { slot: delivery.slot(cart.area) });
  await phone.read();
  const request = getLastOrRebuiltRequest(getCurrentCart()!)!;
  phone.switchTo('agreedNames', 'on');
  await sendAndStoreFulfillment(request);
  expect(await startAndTrySkippingDelivery()).toEqual(SKIPPED);
  expect(cart).toMatchObject({ slot: { id: request.gdmdSlotId } });
});

test('the payment step knows the time that another phone has booked meanwhile', async () => {
  phone.switchTo('agreedNames', 'off');
  const cart = await addLargeItem();
  Object.assign(cart, { slot: delivery.slot(cart.area) });
  const slot = delivery.slot(cart.area, 1);
  const { fetch } = sandbox;
  sandbox.fetch = (request) => {
    if (request.url.includes('/fulfillment-groups') && cart.slot?.id !== slot.id)
      Object.assign(cart, { slot, version: cart.version + 20 });
    return fetch(request);
  };
  const selectedSlotDetails = appointmentText(
    slot.date,
    windowText({ startTime: slot.from, endTime: slot.to }),
  );
  expect(await startAndTrySkippingDelivery()).toEqual({ ...SKIPPED, selectedSlotDetails, slotId: slot.id });
  expect(cart.slot).toMatchObject({ id: slot.id });
});

test('a shopper whose booked time is taken by now sees the delivery step', async () => {
  phone.switchTo('agreedNames', 'off');
  const cart = await addLargeItem();
  const slot = delivery.slot(cart.area);
  Object.assign(cart, { slot });
  sandbox.shared.press('slots', slot.id, 'take');
  expect(await startAndTrySkippingDelivery()).toBeUndefined();
});

test.each([
  ['comes by courier', 'by courier', {}, SKIPPED],
  ['comes on a day agreed later', 'on a day agreed later', {}, { ...SKIPPED, isReschedule: true }],
  ['may need a day, because the days do not load', 'by courier', { failure: 'error' }, undefined],
  ['may need a day, because the days load slowly', 'by courier', { delay: 4000 }, undefined],
  ['can’t come to the address', 'on no day', {}, undefined],
] as const)(
  'whether the delivery step is skipped for a large item that %s',
  async (_, way, fault, params) => {
    phone.switchTo('largeItems', way);
    await addLargeItem();
    // The service decides by the address's zone.
    answerWith('/any', {});
    sandbox.shared.faults.push({ path: '/delivery-slots/', times: 1, delay: 0, failure: 'none', ...fault });
    expect(await startAndTrySkippingDelivery()).toEqual(params);
    expect(sandbox.shared.faults).toEqual([]);
    if (!params) return;
    // The payment step may not wait for the days again.
    sandbox.shared.requests.length = 0;
    await CheckoutService.loadAndRepriceCheckout();
    await CheckoutService.sendWayAndReprice({ wayCode: wayCodes.PAYPAL }, () => true);
    expect(sandbox.shared.requests.map(({ path }) => path).join()).not.toContain('/delivery-slots/');
  },
);

test('also after a first visit to the payment, the delivery step opens if nobody knows how a large item comes', async () => {
  phone.switchTo('largeItems', 'on a day agreed later');
  await addLargeItem();
  await sendAndStoreFulfillment(getLastOrRebuiltRequest(getCurrentCart()!, { reschedule: true })!);
  expect(await startAndTrySkippingDelivery()).toEqual({ ...SKIPPED, isReschedule: true });
  answerWith('/delivery-slots/', {}, 500);
  expect(await startAndTrySkippingDelivery()).toBeUndefined();
});

test('a shopper who left the delivery step before choosing a time for a large item must still choose one', async () => {
  await addLargeItem();
  const { gdmdSlotId: _, ...delivery } = getLastOrRebuiltRequest(getCurrentCart()!, { reschedule: true })!;
  await sendAndStoreFulfillment(delivery);
  expect(await startAndTrySkippingDelivery()).toBeUndefined();
});

test('a shopper who only got a price for the delivery must still choose an address', async () => {
  await signIn(true);
  const address = { ...placeholderAddress(), postalCode: 'DXB01' };
  await sendAndStoreFulfillment({ type: 'SHIP', fulfillmentOption: { name: 'Standard' }, address });
  expect(await startAndTrySkippingDelivery()).toBeUndefined();
});

test.each(['off', 'on'])(
  'a default address that is saved after the delivery was priced without one gets the order (second forms %s)',
  async (forms) => {
    phone.switchTo('secondForms', forms);
    await signIn(true);
    const address = { ...placeholderAddress(), isPlaceholder: true };
    await sendAndStoreFulfillment({ type: 'SHIP', fulfillmentOption: { name: 'Standard' }, address });
    expect(await startAndTrySkippingDelivery()).toEqual(SKIPPED);
    expect(phone.storedCart(shoppers.layla.email)?.delivery).toMatchObject({ address: { isDefault: true } });
  },
);

test('at Voltari, only goods whose stock counts can run short', async () => {
  runAs({ concept: 'voltari' });
  await phone.begin();
  const goods = [special.membership, special.standard];
  for (const product of goods) await phone.settled(phone.add(phone.skuOf(product)));
  for (const product of goods) sandbox.shared.press('stock', phone.skuOf(product), 'sell out');
  expect(await rootGates.findShortage()).toMatchObject({ sku: phone.skuOf(special.standard) });
});
