import { beforeEach, expect, test } from 'vitest';
import { placeholderAddress } from '@/features/address/book/broadleaf/placeholderAddress';
import { sendAndStoreFulfillment } from '@/features/cart/broadleaf/sendAndStoreFulfillment';
import { ExperimentActions } from '@/features/experiments/state/ExperimentActions';
import { AuthService } from '@/features/session/services/AuthService';
import { special } from '@/testing/catalogue';
import { sendCartHome } from '@/testing/checkout';
import { delivery } from '@/testing/delivery';
import { phone } from '@/testing/phone';
import { reword, sandbox } from '@/testing/sandbox';
import { shoppers } from '@/testing/shoppers';
import { startWithUsualDelivery } from './rootSteps';

beforeEach(phone.begin);

async function signIn(isSkipped: boolean): Promise<void> {
  sandbox.shared.settingsOf('monetate').switches.SkipShipping = isSkipped ? 'visible' : 'absent';
  const { email, password } = shoppers.layla;
  await AuthService.enter(await AuthService.password(email, password), { basketLogin: true });
  await phone.read();
  await new Promise<void>((callback) =>
    phone.store.dispatch(ExperimentActions.fetchSkipShippingExperience({ callback })),
  );
}

test('a shopper with a default address skips the delivery step where the experiment says so', async () => {
  await signIn(true);
  expect(await startWithUsualDelivery()).toEqual({ skipShipping: true, modeOfDelivery: 'HD' });
  expect(phone.storedCart(shoppers.layla.email)?.delivery).toMatchObject({ address: { isDefault: true } });
});

test('without the experiment, or when starting the checkout fails, the delivery step is not skipped', async () => {
  await signIn(false);
  expect(await startWithUsualDelivery()).toBeUndefined();
  await signIn(true);
  sandbox.shared.faults.push({ path: '/start/', times: 1, delay: 0, failure: 'error' });
  expect(await startWithUsualDelivery()).toBeUndefined();
});

test.each([
  ['shows', 'off', { skipShipping: true, modeOfDelivery: 'HD' }],
  ['doesn’t show', 'on', undefined],
])(
  'for a large item whose booked day the cart %s, the delivery step is skipped: %s',
  async (_, names, params) => {
    await signIn(true);
    await sendCartHome(shoppers.layla.email);
    await phone.settled(phone.add(phone.skuOf(special.largeItem)));
    const cart = phone.storedCart(shoppers.layla.email);
    Object.assign(cart, { slot: delivery.slot(cart.area) });
    phone.switchTo('agreedNames', names);
    reword('"skipShippingPage":', '"skipShippingPage":true,"other":');
    expect(await startWithUsualDelivery()).toEqual(params);
  },
);

test.each([
  ['comes by courier', 'by courier', 'none', { skipShipping: true, modeOfDelivery: 'HD' }],
  ['may need a day, because the days do not load', 'by courier', 'error', undefined],
  ['can’t come to the address', 'on no day', 'none', undefined],
] as const)(
  'whether the delivery step is skipped for a large item that %s',
  async (_, way, failure, params) => {
    phone.switchTo('largeItems', way);
    await signIn(true);
    await sendCartHome(shoppers.layla.email);
    await phone.settled(phone.add(phone.skuOf(special.largeItem)));
    reword('"skipShippingPage":', '"skipShippingPage":true,"other":');
    sandbox.shared.faults.push({ path: '/delivery-slots/', times: 1, delay: 0, failure });
    expect(await startWithUsualDelivery()).toEqual(params);
    expect(sandbox.shared.faults).toEqual([]);
  },
);

test('a shopper who only got a price for the delivery must still choose an address', async () => {
  await signIn(true);
  const address = { ...placeholderAddress(), postalCode: 'DXB01' };
  await sendAndStoreFulfillment({ type: 'SHIP', fulfillmentOption: { name: 'Standard' }, address });
  expect(await startWithUsualDelivery()).toBeUndefined();
});
