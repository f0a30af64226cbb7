import { act, cleanup, fireEvent, screen, waitFor } from '@testing-library/react';
import { beforeEach, expect, test } from 'vitest';
import { addressBook } from '@/features/address/book/addressBook';
import { AuthService } from '@/features/session/services/AuthService';
import { UserActions } from '@/features/session/state/UserActions';
import { LocaleService } from '@/i18n/LocaleService';
import { NavigationService } from '@/navigation/NavigationService';
import { dispatchAndWait } from '@/store/dispatchAndWait';
import { sendCartHome } from '@/testing/checkout';
import { phone } from '@/testing/phone';
import { renderScreen } from '@/testing/render';
import { sandbox } from '@/testing/sandbox';
import { accountOf, shoppers } from '@/testing/shoppers';
import { CheckoutService } from '../checkout/CheckoutService';
import { useLeaveWhenAddressDeleted } from '../checkout/useLeaveWhenAddressDeleted';
import { SkippedDeliveryStep } from './SkippedDeliveryStep';

const { country, email, password } = shoppers.kuwaiti;
let addressId = '';

function Payment() {
  useLeaveWhenAddressDeleted(addressId, false);
  return <SkippedDeliveryStep />;
}
const Delivery = () => <output data-testid="delivery" />;

const openPayment = () => act(() => NavigationService.navigationToScreen('payment', { skipShipping: true }));
const loadAddresses = () => dispatchAndWait((callback) => UserActions.fetchUserAddresses({ callback }));

beforeEach(async () => {
  cleanup();
  await LocaleService.setLocale({ country });
  await phone.begin();
  await AuthService.enter(await AuthService.password(email, password));
  const { addresses } = accountOf(shoppers.kuwaiti);
  addresses.push({ ...addresses[0], id: `${addresses[0].id}9`, isDefault: false });
  await sendCartHome(email);
  await loadAddresses();
  await CheckoutService.loadAndReprice();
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

test('the delivery date is the one for the cart’s address, whichever area the shopper browses', async () => {
  const { fetch } = sandbox;
  const areas: string[] = [];
  sandbox.fetch = async (request) => {
    if (request.url.includes('/delivery-promise'))
      areas.push((await request.clone().json()).ship_to_address.zip_code);
    return fetch(request);
  };
  openPayment();
  const { delivery } = phone.storedCart(shoppers.kuwaiti.email);
  await waitFor(() => expect(areas).toEqual([delivery && 'address' in delivery && delivery.address.area]));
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
