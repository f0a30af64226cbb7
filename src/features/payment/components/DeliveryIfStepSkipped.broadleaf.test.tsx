import { act, cleanup, fireEvent, screen, waitFor } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import { addressBook } from '@/features/address/book/addressBook';
import { AreaSelectionActions } from '@/features/address/state/AreaSelectionActions';
import { getCurrentCart } from '@/features/cart/broadleaf/cartInStore';
import { CartActions } from '@/features/cart/state/CartActions';
import { AuthService } from '@/features/session/services/AuthService';
import { UserActions } from '@/features/session/state/UserActions';
import { UserSelector } from '@/features/session/state/UserSelector';
import { LocaleService } from '@/i18n/LocaleService';
import { NavigationService } from '@/navigation/NavigationService';
import { dispatchAndWait } from '@/store/dispatchAndWait';
import { sendCartHome } from '@/testing/checkout';
import { delivery } from '@/testing/delivery';
import { getKitCalls } from '@/testing/kits';
import { dubai } from '@/testing/liveNearStore';
import { phone } from '@/testing/phone';
import { renderScreen } from '@/testing/render';
import { answerWith, sandbox } from '@/testing/sandbox';
import { accountOf, shoppers } from '@/testing/shoppers';
import { CheckoutService } from '../checkout/CheckoutService';
import { useLeaveWhenAddressDeleted } from '../checkout/useLeaveWhenAddressDeleted';
import { DeliveryIfStepSkipped } from './DeliveryIfStepSkipped';

const { country, email, password } = shoppers.kuwaiti;
let addressId = '';

function Payment() {
  useLeaveWhenAddressDeleted(addressId, false);
  return <DeliveryIfStepSkipped />;
}
const Delivery = () => <output data-testid="delivery" />;

const openPayment = () => act(() => NavigationService.navigationToScreen('payment', { skipShipping: true }));
const loadAddresses = () => dispatchAndWait((callback) => UserActions.fetchUserAddresses({ callback }));

beforeEach(async () => {
  cleanup();
  await LocaleService.setLocale({ country });
  await phone.begin();
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
  const { addresses } = accountOf(shoppers.kuwaiti);
  addresses.push({ ...addresses[0], id: `${addresses[0].id}9`, isDefault: false });
  await sendCartHome(email);
  await loadAddresses();
  await CheckoutService.loadAndRepriceCheckout();
  ({ addressId } = CheckoutService.read(phone.store.getState())!);
  const others = { payment: Payment, shipping: Delivery };
  await renderScreen(() => <output data-testid="basket" />, { store: phone.store, others });
});

const pressChange = () => fireEvent.click(screen.getByTestId('btnChangeDelivery'));
const deleteAddress = () =>
  act(async () => {
    await addressBook.remove(addressId);
    await loadAddresses();
  });

/** The places for which delivery dates are requested from now on. */
function recordPlaces(): object[] {
  const { fetch } = sandbox;
  const places: object[] = [];
  sandbox.fetch = async (request) => {
    if (request.url.includes('/delivery-promise'))
      places.push((await request.clone().json()).ship_to_address);
    return fetch(request);
  };
  return places;
}

test('the delivery date is the one for the cart’s address, whichever area the shopper browses', async () => {
  const places = recordPlaces();
  openPayment();
  const { delivery: home } = phone.storedCart(email);
  const area = home && 'address' in home && home.address.area;
  await waitFor(() => expect(places).toMatchObject([{ zip_code: area }]));
});

test('for a store without an area code, the delivery date is requested for the area that the shopper browses', async () => {
  Object.assign(phone.storedCart(email), {
    mode: 'store',
    delivery: { store: delivery.store('kw').code },
  });
  await phone.read();
  const cart = structuredClone(getCurrentCart()!);
  for (const { address } of cart.fulfillmentGroups ?? []) delete address?.regionAreaCode;
  phone.store.dispatch(CartActions.saveCart(cart));
  const { code, name } = delivery.area(country, 'Z1');
  phone.store.dispatch(AreaSelectionActions.areaChosen({ ...dubai, code, name: name.en }));
  const places = recordPlaces();
  openPayment();
  await waitFor(() => expect(places).toMatchObject([{ zip_code: code, area: name.en }]));
});

test('the area of a collection point is named once', async () => {
  const point = delivery.point('kw');
  Object.assign(phone.storedCart(email), { mode: 'point', delivery: { point } });
  await phone.read();
  openPayment();
  const { textContent } = screen.getByTestId('lblDeliveryPlace');
  const area = getCurrentCart()!.fulfillmentGroups![0].address!.city as string;
  expect(textContent!.split(area)).toHaveLength(2);
});

test('a press that changes the delivery is reported with its place', async () => {
  openPayment();
  pressChange();
  const event = await vi.waitUntil(() =>
    getKitCalls('GoogleAnalytics').find(({ facts }) => facts[0] === 'address_edit'),
  );
  expect(event.facts[1]).toMatchObject({ delivery_mode: 'HD', address_selected: expect.stringMatching(/./) });
});

test.each([
  ['the shopper changes the delivery again', pressChange],
  ['the shopper has deleted the address', deleteAddress],
])('only one delivery step is open after %s', async (_, change) => {
  openPayment();
  pressChange();
  openPayment();
  await change();
  await screen.findByTestId('delivery');
  act(NavigationService.goBack);
  expect(screen.queryByTestId('delivery')).toBeNull();
  expect(screen.getByTestId('basket')).toBeTruthy();
});

test('an address book that loads without entries, as after a fault, doesn’t end the payment', async () => {
  openPayment();
  answerWith('/addresses', { content: [] });
  await act(loadAddresses);
  expect(UserSelector.getUserAddresses(phone.store.getState())).toEqual([]);
  expect(screen.queryByTestId('delivery')).toBeNull();
  expect(screen.getByTestId('deliveryChoice')).toBeTruthy();
});
