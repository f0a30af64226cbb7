import { act, cleanup, fireEvent, screen, waitFor } from '@testing-library/react';
import { afterEach, expect, test } from 'vitest';
import { deliverToAddress } from '@/features/address/deliverTo';
import { CartActions } from '@/features/cart/state/CartActions';
import { AuthGateway } from '@/features/session/services/AuthGateway';
import { UserActions } from '@/features/session/state/UserActions';
import { UserSelector } from '@/features/session/state/UserSelector';
import { NavigationService } from '@/navigation/NavigationService';
import { RouteNames } from '@/navigation/RouteNames';
import { isHybris } from '@/root';
import { phone } from '@/testing/phone';
import { renderScreen } from '@/testing/render';
import { sandbox } from '@/testing/sandbox';
import { shoppers } from '@/testing/shoppers';
import { ShippingScreen } from './screens/ShippingScreen';

afterEach(cleanup);

const button = () => screen.getByTestId('btnProceedToCheckoutButton');
const press = (testId: string) => fireEvent.click(screen.getByTestId(testId));

async function settled(): Promise<void> {
  await waitFor(() => {
    expect(button().hasAttribute('aria-busy')).toBe(false);
    expect(screen.getByTestId('orderSummary').getAttribute('aria-busy')).not.toBe('true');
  });
  // What is drawn as a button takes presses a moment later.
  await act(async () => {});
}

async function enter(): Promise<void> {
  await phone.begin();
  const { email, password } = shoppers.layla;
  await AuthGateway.enter(await AuthGateway.password(email, password), { basketLogin: true });
}

async function open(): Promise<void> {
  await phone.read();
  if (isHybris) {
    const { code: cartId, guid } = phone.basket();
    await new Promise((onCallback) =>
      phone.store.dispatch(CartActions.getShippingDetails({ cartId, guid, onCallback })),
    );
  }
  await renderScreen(ShippingScreen, {
    store: phone.store,
    params: { isFromBasket: true },
    others: {
      [RouteNames.payment]: () => <output data-testid="payment" />,
      elsewhere: () => <output data-testid="elsewhere" />,
    },
  });
  await screen.findByTestId('mode-home');
  await settled();
}

test.each([
  ['chooses another way', () => press('mode-store'), () => press('mode-home')],
  ['leaves the step', () => NavigationService.navigationToScreen('elsewhere'), NavigationService.goBack],
])(
  'who %s before payment has opened is not taken there',
  async (_, turnAway, comeBack) => {
    await enter();
    await open();
    const path = isHybris ? 'billingdetails' : 'fulfillment-groups';
    sandbox.shared.faults.push({ path, times: 1, delay: 300, failure: 'none' });
    press('btnProceedToCheckoutButton');
    await waitFor(() => expect(sandbox.shared.faults).toEqual([]));
    turnAway();
    await settled();
    expect(screen.queryByTestId('payment')).toBeNull();

    comeBack();
    await settled();
    press('btnProceedToCheckoutButton');
    await screen.findByTestId('payment');
  },
  40_000,
);

test('the order goes to the address that was chosen on another page', async () => {
  await enter();
  const { dispatch, getState } = phone.store;
  await new Promise((onCallback) => dispatch(UserActions.fetchUserAddresses({ onCallback })));
  const address = UserSelector.getUserAddresses(getState()).at(-1)!;
  await deliverToAddress(address);
  await open();
  expect(screen.getByTestId(`address_${address.id}`).getAttribute('aria-checked')).toBe('true');
});
