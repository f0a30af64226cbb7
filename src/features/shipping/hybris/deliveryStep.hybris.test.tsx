import { act, cleanup, fireEvent, screen, waitFor, within } from '@testing-library/react';
import { afterEach, beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { addressBook } from '@/features/address/book/addressBook';
import { AddressListScreen } from '@/features/address/screens/AddressListScreen';
import { NewAddressScreen } from '@/features/address/screens/NewAddressScreen';
import { DeliveryRepository } from '@/features/cart/hybris/DeliveryRepository';
import { CartService } from '@/features/cart/services/CartService';
import { CartActions } from '@/features/cart/state/CartActions';
import { CartSelector } from '@/features/cart/state/CartSelector';
import { CheckoutService } from '@/features/payment/checkout/CheckoutService';
import { AuthService } from '@/features/session/services/AuthService';
import { ClickCollectStoreSelectionScreen } from '@/features/storeLocator/screens/ClickCollectStoreSelectionScreen';
import { FodelStoreDetailsScreen } from '@/features/storeLocator/screens/FodelStoreDetailsScreen';
import { FodelStoresListScreen } from '@/features/storeLocator/screens/FodelStoresListScreen';
import { I18nService } from '@/i18n/I18nService';
import { NavigationService } from '@/navigation/NavigationService';
import { dispatchAndWait } from '@/store/dispatchAndWait';
import { allQuiet } from '@/testing/allQuiet';
import { special } from '@/testing/catalogue';
import { delivery } from '@/testing/delivery';
import { waitForKitEvents } from '@/testing/kits';
import { phone } from '@/testing/phone';
import { renderScreen } from '@/testing/render';
import { answerWith, need, reword, sandbox } from '@/testing/sandbox';
import { bodiesTo } from '@/testing/shop';
import { accountOf, shoppers } from '@/testing/shoppers';
import { CheckoutStepGate } from '../CheckoutStepGate';
import { ShippingScreen } from '../screens/ShippingScreen';
import { selectDeliveryDetails } from './selectDeliveryDetails';

const errorAlert = vi.spyOn(AlertHelper, 'error');

afterEach(cleanup);
beforeEach(async () => {
  errorAlert.mockClear();
  await phone.begin();
});

const Payment = () => (
  <CheckoutStepGate title="Payment">
    <output data-testid="payment" />
  </CheckoutStepGate>
);

const Basket = () => <output data-testid="basket" />;

/** Signs a shopper in and opens the step from the basket. */
async function open(
  { email, password }: { email: string; password: string },
  more?: string,
  { isAlone = false } = {},
) {
  await AuthService.enter(await AuthService.signInWithPassword(email, password), { basketLogin: true });
  await phone.read();
  if (more) await phone.settled(phone.add(more));
  if (isAlone) await CartService.remove(phone.basket().entries.slice(0, -1));
  await phone.askForDelivery();
  await renderScreen(Basket, {
    store: phone.store,
    others: {
      shipping: ShippingScreen,
      addressList: AddressListScreen,
      shippingAddressNewAddress: NewAddressScreen,
      payment: Payment,
      storeMapSearch: ClickCollectStoreSelectionScreen,
      fodelStoresListScreen: FodelStoresListScreen,
      fodelStoreDetails: FodelStoreDetailsScreen,
    },
  });
  act(() => NavigationService.navigationToScreen('shipping', { isFromBasket: true }));
  await screen.findByTestId('btnTabHomeDelivery');
  return { cart: () => phone.storedCart(email) };
}

const bought = () =>
  selectDeliveryDetails(phone.store.getState(), false)!.cart.entries.map((line) => line.productName);

const press = (testId: string | RegExp) => fireEvent.click(screen.getByTestId(testId));
/** Returns from the payment step once it has opened. */
async function back(): Promise<void> {
  await screen.findByTestId('payment');
  act(NavigationService.goBack);
  await waitFor(() => expect(screen.queryByTestId('payment')).toBeNull());
}
const fail = (path: string, failure: 'error' | 'cut' | 'empty' | 'none' = 'error') =>
  sandbox.shared.faults.push({ path, times: 1, delay: 0, failure });

test('the order goes to the address that was pressed, whatever the order of the list', async () => {
  const { cart } = await open(shoppers.layla);
  press('btnShowAllAddresses');
  const ids = screen.getAllByTestId(/^address_/).map((tile) => tile.dataset.testid!.replace('address_', ''));
  expect(ids).toHaveLength(3);
  for (const id of ids.toReversed()) {
    press(`address_${id}`);
    await waitFor(() =>
      expect(screen.getByTestId('orderSummary').getAttribute('aria-busy')).not.toBe('true'),
    );
    press('btnProceedToCheckoutButton');
    await waitFor(() => expect(cart().delivery).toMatchObject({ address: { id } }));
    await back();
  }
});

test('reports tell that the shopper adds an address', async () => {
  await open(shoppers.layla);
  press('btnAddNewAddress');
  expect(await waitForKitEvents('TagManager')).toContainEqual([
    expect.objectContaining({ event: 'cart', eventAction: 'pin_user_location_on_map' }),
  ]);
});

test('when the delivery times do not load, the shopper can retry, or collect in a store', async () => {
  fail('slots');
  await open(shoppers.vip);
  const retry = await screen.findByTestId('btnRetry');
  expect(screen.getByTestId('btnTabClickAndCollect').getAttribute('aria-disabled')).toBeNull();
  fireEvent.click(retry);
  expect(await screen.findAllByTestId(/^day-/)).not.toHaveLength(0);
});

test('products that cannot be delivered to the address are shown before payment, and can be removed', async () => {
  phone.switchTo('largeItems', 'on no day');
  const { cart } = await open(shoppers.threeCards);
  await screen.findByTestId('productsNotAvailable');
  const before = cart().lines.length;
  fail('entries');
  press('btnRemoveItems');
  await waitFor(() => expect(errorAlert).toHaveBeenCalledOnce());
  expect(cart().lines.length).toBe(before);
  await waitFor(() => expect(screen.getByTestId('btnRemoveItems').hasAttribute('aria-busy')).toBe(false));
  press('btnRemoveItems');
  await waitFor(() => expect(cart().lines.length).toBe(before - 1));
  await waitFor(() => expect(screen.queryByTestId('shipment-largeItems')).toBeNull());
});

test('only the refusal that names the place offers to remove large items, not one with the same text', async () => {
  phone.switchTo('largeItems', 'on no day');
  reword('No slot is available', 'varnel.dovrin.delivery.restricted.slot.error.message');
  await open(shoppers.vip);
  expect(await screen.findByTestId('btnRetry')).toBeTruthy();
  expect(screen.queryByTestId('productsNotAvailable')).toBeNull();
});

async function chooseStore(): Promise<void> {
  press('btnTabClickAndCollect');
  press('btnChoosePlace');
  fireEvent.click((await screen.findAllByTestId('btnSelectStoreButton'))[0]);
}

test('delivery days are asked for once the cart has the way of delivery, on which their prices depend', async () => {
  const { cart } = await open(shoppers.layla, phone.skuOf(special.largeItem));
  await screen.findAllByTestId(/^day-/);
  press('btnTabClickAndCollect');
  await waitFor(() => expect(cart().mode).toBe('store'));
  const { getSlots } = DeliveryRepository;
  const modes: string[] = [];
  const readSlots = vi.spyOn(DeliveryRepository, 'getSlots').mockImplementation((call) => {
    modes.push(cart().mode);
    return getSlots(call);
  });
  onTestFinished(() => readSlots.mockRestore());
  press('btnTabHomeDelivery');
  await waitFor(() => expect(modes).toEqual(['home']));
});

test('a shopper who collects a sofa books one appointment for everything, at no charge', async () => {
  const { cart } = await open(shoppers.layla, phone.skuOf(special.largeItem));
  await chooseStore();
  const appointment = await screen.findByTestId('appointment');
  const days = await within(appointment).findAllByTestId(/^day-/);
  expect(within(appointment).getAllByRole('img')).toHaveLength(cart().lines.length);
  expect(days.map(({ textContent }) => textContent).join()).not.toContain('AED');
});

test('who collects without an appointment is not asked for a time', async () => {
  phone.switchTo('largeItems', 'by courier');
  await open(shoppers.layla, phone.skuOf(special.largeItem));
  await chooseStore();
  await allQuiet();
  expect(screen.queryByTestId('appointment')).toBeNull();
});

test('a time can be booked, and a store chosen, at a shop that answers changes with nothing', async () => {
  const { fetch } = sandbox;
  sandbox.fetch = async (request) => {
    const answer = await fetch(request);
    return /deliverymode|pickuppoint|ffslocation/.test(request.url) ? new Response('') : answer;
  };
  const { cart } = await open(shoppers.layla, phone.skuOf(special.largeItem));
  fireEvent.click((await screen.findAllByTestId(/^day-/)).at(-1)!);
  fireEvent.click((await screen.findAllByTestId(/^time-/))[0]);
  await idle();
  expect(screen.getByTestId('chosenSlot')).toBeTruthy();
  expect(cart().slot).toBeDefined();

  await chooseStore();
  await idle();
  expect(cart().delivery).toHaveProperty('store');
  expect(errorAlert).not.toHaveBeenCalled();
});

test('a time can be booked although the shop has lost the address, and answered with nothing', async () => {
  fail('ffslocation', 'empty');
  const { cart } = await open(shoppers.layla, phone.skuOf(special.largeItem));
  await idle();
  expect(sandbox.shared.faults).toEqual([]);
  fireEvent.click((await screen.findAllByTestId(/^day-/)).at(-1)!);
  fireEvent.click((await screen.findAllByTestId(/^time-/))[0]);
  await idle();
  expect(cart().slot).toBeDefined();
  expect(errorAlert).not.toHaveBeenCalled();
});

test('a partner’s point can be chosen although the partner names only one of its ids', async () => {
  reword('"stationId"', '"otherField"');
  const { cart } = await open(shoppers.layla);
  press('btnTabFodel');
  press('btnChoosePlace');
  fireEvent.click((await screen.findAllByTestId(/^point-/))[0]);
  fireEvent.click(await screen.findByTestId('btnCollectHere'));
  await idle();
  press('btnProceedToCheckoutButton');
  await screen.findByTestId('payment');
  expect(cart().delivery).toHaveProperty('point');
});

test.each([
  ['a collection point', 'btnTabFodel'],
  ['one that was chosen before home delivery', 'btnTabHomeDelivery'],
])('%s keeps its ids when the step opens again', async (_, lastTab) => {
  const bodies = bodiesTo('pickuppoint');
  await open(shoppers.layla);
  press('btnTabFodel');
  press('btnChoosePlace');
  fireEvent.click((await screen.findAllByTestId(/^point-/))[0]);
  fireEvent.click(await screen.findByTestId('btnCollectHere'));
  await idle();
  press(lastTab);
  await idle();
  act(NavigationService.goBack);
  await phone.askForDelivery();
  act(() => NavigationService.navigationToScreen('shipping', { isFromBasket: true }));
  await screen.findByTestId(lastTab);
  press('btnTabHomeDelivery');
  await idle();
  press('btnTabFodel');
  await idle();
  expect(bodies).toHaveLength(2);
  expect(bodies[1]).toEqual(bodies[0]);
});

test('when a store does not have everything, another can be chosen', async () => {
  phone.switchTo('largeItems', 'on no day');
  await open(shoppers.layla, phone.skuOf(special.largeItem));
  await chooseStore();
  fireEvent.click(await screen.findByRole('button', { name: 'Choose another store' }));
  await screen.findByRole('heading', { name: 'Choose a collection point' });
  expect(errorAlert).not.toHaveBeenCalled();
});

test('when nothing can be delivered, removing everything leads back to the basket', async () => {
  phone.switchTo('largeItems', 'on no day');
  const { cart } = await open(shoppers.vip);
  await screen.findByTestId('productsNotAvailable');
  press('btnRemoveItems');
  await waitFor(() => expect(screen.queryByTestId('checkoutBar')).toBeNull());
  expect(cart().lines).toEqual([]);
});

test('a product sent by a nearby store shows its own day, not the courier’s', async () => {
  await open(shoppers.layla, phone.skuOf(special.storeFulfilled), { isAlone: true });
  expect((await screen.findByTestId('shipment-fromStore')).textContent).toContain('Delivery today');
  expect(screen.getByTestId('orderSummary').textContent).not.toContain('in 2 days');
  // By now the price of another speed would have arrived.
  await allQuiet();
  expect(screen.queryByTestId('speeds')).toBeNull();
});

test('an address that the sending store does not deliver to is taken only when the shopper confirms it', async () => {
  const { cart } = await open(shoppers.layla, phone.skuOf(special.storeFulfilled));
  const areaOf = () =>
    (cart().delivery as { address: { area: string } } | undefined)?.address.area ?? cart().area;
  await waitFor(() => expect(screen.getByTestId('orderSummary').getAttribute('aria-busy')).not.toBe('true'));
  const before = areaOf();
  press('btnShowAllAddresses');
  const [first, ...others] = screen.getAllByTestId(/^address_/);
  for (const other of others) {
    fireEvent.click(other);
    if (screen.queryByTestId('addressChange')) break;
  }
  press('btnKeepAddress');
  expect(first.getAttribute('aria-checked')).toBe('true');
  expect(areaOf()).toBe(before);

  fireEvent.click(others.at(-1)!);
  press('btnTakeNewAddress');
  await waitFor(() => expect(areaOf()).not.toBe(before));
});

const idle = () =>
  waitFor(() => {
    expect(screen.getByTestId('orderSummary').getAttribute('aria-busy')).not.toBe('true');
    expect(screen.getByTestId('btnProceedToCheckoutButton').hasAttribute('aria-busy')).toBe(false);
  });

async function openWithFirstAddress() {
  const step = await open(shoppers.withoutAddress, phone.skuOf(special.standard));
  const type = (testId: string, value: string) =>
    fireEvent.change(screen.getByTestId(testId), { target: { value } });
  await screen.findByTestId('newAddress');
  press('drpRegion');
  fireEvent.click(await screen.findByTestId('selectRegion Dubai'));
  fireEvent.click(await screen.findByTestId('selectRegionAreas Deira'));
  type('txtFullName', 'Ziad Farah');
  type('txtMobileNumber', '501112233');
  type('txtAddressLine1', 'Villa 2');
  type('txtAddressLine2', 'Gulf Road');
  await idle();
  return step;
}

test('a first address is saved once, however often the shopper goes on to payment', async () => {
  const { cart } = await openWithFirstAddress();
  press('btnProceedToCheckoutButton');
  await screen.findByTestId('homeAddresses');
  await waitFor(() => expect(cart().delivery).toMatchObject({ address: { line1: 'Villa 2' } }));
  await back();
  expect(errorAlert).not.toHaveBeenCalled();
  press('btnProceedToCheckoutButton');
  await allQuiet();
  expect(accountOf(shoppers.withoutAddress).addresses).toHaveLength(1);
});

test('same-day delivery stays chosen while a first address is saved', async () => {
  const { cart } = await openWithFirstAddress();
  fireEvent.click(await screen.findByTestId('speed-sameDay'));
  await waitFor(() => expect(cart().isSameDay).toBe(true));
  await idle();
  press('btnProceedToCheckoutButton');
  await screen.findByTestId('payment');
  expect(cart().isSameDay).toBe(true);
});

test('a first address that could not be saved in the cart must be chosen again before payment', async () => {
  await openWithFirstAddress();
  fail('ffslocation');
  press('btnProceedToCheckoutButton');
  await waitFor(() => expect(errorAlert).toHaveBeenCalledOnce());
  await idle();
  press('btnProceedToCheckoutButton');
  await waitFor(() =>
    expect(errorAlert).toHaveBeenLastCalledWith({ message: I18nService.t('checkOut:selectAddress') }),
  );
  expect(screen.queryByTestId('payment')).toBeNull();
  press(/^address_/);
  await idle();
  press('btnProceedToCheckoutButton');
  await screen.findByTestId('payment');
});

test('no other address takes the place of a chosen one that was deleted since', async () => {
  await open(shoppers.layla);
  press('btnShowAllAddresses');
  const address = screen.getAllByTestId(/^address_/).at(-1)!;
  fireEvent.click(address);
  await idle();
  act(NavigationService.goBack);
  await addressBook.remove(address.dataset.testid!.replace('address_', ''));
  await phone.askForDelivery();
  act(() => NavigationService.navigationToScreen('shipping', { isFromBasket: true }));
  await waitFor(() =>
    expect(errorAlert).toHaveBeenCalledWith({
      message: expect.stringContaining('available: Delivery address'),
    }),
  );
  await idle();
  press('btnProceedToCheckoutButton');
  await waitFor(() =>
    expect(errorAlert).toHaveBeenLastCalledWith({ message: I18nService.t('checkOut:selectAddress') }),
  );
});

test('a late answer about an address does not switch back from collecting to delivery', async () => {
  accountOf(shoppers.layla).addresses.find(({ isDefault }) => isDefault)!.suggestion = { line1: 'Villa 99' };
  const { cart } = await open(shoppers.layla);
  await idle();
  sandbox.shared.faults.push({ path: 'address', times: 1, delay: 400, failure: 'none' });
  fireEvent.click(await screen.findByTestId('btnAcceptAddress'));
  press('btnTabClickAndCollect');
  await waitFor(() => expect(screen.queryByTestId('addressUpdateCard')).toBeNull());
  await idle();
  expect(screen.getByTestId('btnTabClickAndCollect').getAttribute('aria-checked')).toBe('true');
  expect(cart().mode).toBe('store');
});

test('an order can be paid although the shop never prices its address', async () => {
  sandbox.shared.faults.push({ path: 'ffslocation', times: 99, delay: 0, failure: 'error' });
  const { cart } = await open(shoppers.layla);
  await idle();
  press('btnProceedToCheckoutButton');
  await screen.findByTestId('payment');
  const { addresses } = accountOf(shoppers.layla);
  const { id } = addresses.find(({ isDefault }) => isDefault)!;
  await waitFor(() => expect(cart().delivery).toMatchObject({ address: { id } }));
});

test('the basket keeps its lines when the answer that opens payment names none', async () => {
  await open(shoppers.layla);
  await idle();
  const lines = phone.basket().entries.length;
  const { fetch } = sandbox;
  sandbox.fetch = async (request) => {
    const answer = await fetch(request);
    if (!request.url.includes('billingdetails')) return answer;
    const { cart, ...details } = await answer.json();
    return Response.json({ ...details, cart: { ...cart, entries: undefined } });
  };
  press('btnProceedToCheckoutButton');
  await screen.findByTestId('payment');
  await waitFor(() => expect(CartSelector.getBillingDetails(phone.store.getState())).not.toBeNull());
  expect(phone.basket().entries).toHaveLength(lines);
});

test('when payment fails to open, a message says so, and the next press opens it', async () => {
  await open(shoppers.layla);
  const isAtPayment = () => CartSelector.getBillingDetails(phone.store.getState()) !== null;
  fail('billingdetails');
  press('btnProceedToCheckoutButton');
  await waitFor(() => expect(errorAlert).toHaveBeenCalledOnce());
  expect(isAtPayment()).toBe(false);
  const isBusy = () => screen.getByTestId('btnProceedToCheckoutButton').hasAttribute('aria-busy');
  await waitFor(() => expect(isBusy()).toBe(false));
  press('btnProceedToCheckoutButton');
  await waitFor(() => expect(isAtPayment()).toBe(true));
});

test('after a failed change of address, the next press goes on with the address that the cart has', async () => {
  const { cart } = await open(shoppers.layla);
  await idle();
  press('btnShowAllAddresses');
  const tiles = screen.getAllByTestId(/^address_/);
  const chosenTile = tiles.find((tile) => tile.getAttribute('aria-checked') === 'true')!;
  fail('ffslocation');
  fireEvent.click(tiles.find((tile) => tile !== chosenTile)!);
  press('btnProceedToCheckoutButton');
  await waitFor(() => expect(errorAlert).toHaveBeenCalledOnce());
  await idle();
  expect(screen.queryByTestId('payment')).toBeNull();
  press('btnProceedToCheckoutButton');
  await screen.findByTestId('payment');
  const id = chosenTile.dataset.testid!.replace('address_', '');
  await waitFor(() => expect(cart().delivery).toMatchObject({ address: { id } }));
});

test('the request that opens payment sends the chosen time again, in case the cart has lost it', async () => {
  const { cart } = await open(shoppers.layla, phone.skuOf(special.largeItem));
  fireEvent.click((await screen.findAllByTestId(/^day-/)).at(-1)!);
  fireEvent.click((await screen.findAllByTestId(/^time-/))[0]);
  await waitFor(() => expect(cart().slot).toBeDefined());
  await allQuiet();
  const { slot } = cart();
  cart().slot = undefined;
  press('btnProceedToCheckoutButton');
  await screen.findByTestId('payment');
  expect(cart().slot).toEqual(slot);
});

test('the shopper is told before payment that a product has sold out meanwhile', async () => {
  need('deliveryEstimates');
  const { cart } = await open(shoppers.layla);
  const [{ sku }] = cart().lines;
  delivery.sellOut(sku);
  press('btnProceedToCheckoutButton');
  await waitFor(() =>
    expect(errorAlert).toHaveBeenCalledWith({ message: expect.stringMatching(/Out Of Stock/) }),
  );
  press('btnShowAllAddresses');
  fireEvent.click(screen.getAllByTestId(/^address_/).at(-1)!);
  await screen.findByTestId('productsNotAvailable');
  press('btnRemoveItems');
  await waitFor(() => expect(cart().lines.some((line) => line.sku === sku)).toBe(false));
});

test('sold-out articles block the payment only while they can be removed, also when their codes are numbers', async () => {
  const soldOut = (code: string | number) =>
    answerWith('/deliveryestimate/', { outOfStockProducts: { orderEntries: [{ product: { code } }] } });
  soldOut('no longer in the basket');
  await open(shoppers.layla);
  await idle();
  press('btnProceedToCheckoutButton');
  await screen.findByTestId('payment');
  cleanup();

  reword(`"${phone.basket().entries[0].productCode}"`, '"74750630"');
  soldOut(74750630);
  await open(shoppers.layla);
  expect(await screen.findByTestId('productsNotAvailable')).toBeTruthy();
});

test('a delivery date that comes as a code is shown in words everywhere', async () => {
  reword('Delivery in 2 days', 'prefix.standard2-3');
  await open(shoppers.layla);
  expect((await screen.findByTestId('speeds')).textContent).toContain('within 2-3 business days');
  expect(document.body.textContent).not.toContain('prefix');
});

test('the wallet is used by default where the shop suggests it, until the shopper switches it off', async () => {
  sandbox.shared.settingsOf('monetate').switches.OvantiPay = 'visible';
  const { cart } = await open(shoppers.layla);
  const isPaying = () => cart().tenders.some(({ kind }) => kind === 'wallet');
  press('btnProceedToCheckoutButton');
  await waitFor(() => expect(isPaying()).toBe(true));
  await waitFor(() => expect(CartSelector.getBillingDetails(phone.store.getState())).not.toBeNull());
  await back();

  await CheckoutService.setWalletUsed(false);
  const { version } = cart();
  press('btnProceedToCheckoutButton');
  await waitFor(() => expect(cart().version).toBeGreaterThan(version));
  expect(isPaying()).toBe(false);
});

test('when “buy now” fails for a product, the previous one is not bought in its place', async () => {
  const buy = (product: Parameters<typeof phone.skuOf>[0]) =>
    renderScreen(ShippingScreen, {
      store: phone.store,
      params: { isFromBasket: false, code: phone.skuOf(product), quantity: 1 },
    });
  await buy(special.standard);
  await screen.findByTestId('btnTabHomeDelivery');
  cleanup();

  fail('buynow');
  await buy(special.thousands);
  fireEvent.click(await screen.findByTestId('btnRetry'));
  await screen.findByTestId('btnTabHomeDelivery');
  expect(bought()).toEqual([special.thousands.name.en]);
});

test('“buy now” in another tab does not replace the product of this step', async () => {
  await renderScreen(ShippingScreen, {
    store: phone.store,
    params: { isFromBasket: false, code: phone.skuOf(special.standard), quantity: 1 },
    others: { basket: Basket },
  });
  await screen.findByTestId('btnTabHomeDelivery');
  act(() => NavigationService.navigationToScreen('basket'));
  const code = phone.skuOf(special.thousands);
  await act(() => dispatchAndWait((callback) => CartActions.buyNow({ code, quantity: 1, callback })));
  act(NavigationService.goBack);
  await waitFor(() => expect(bought()).toEqual([special.standard.name.en]));
  await screen.findByTestId('btnTabHomeDelivery');
});

test('when the step is already open and opened for another product, it shows that one', async () => {
  await renderScreen(Basket, { store: phone.store, others: { shipping: ShippingScreen, basket: Basket } });
  const buy = async (product: Parameters<typeof phone.skuOf>[0]) => {
    const params = { isFromBasket: false, code: phone.skuOf(product), quantity: 1 };
    act(() => NavigationService.navigationToScreen('shipping', params));
    await waitFor(() => expect(bought()).toEqual([product.name.en]));
    await screen.findByTestId('btnTabHomeDelivery');
  };
  await buy(special.standard);
  act(() => NavigationService.navigationToScreen('basket'));
  await buy(special.thousands);
});

test('only parcels show the amount from which delivery is free', async () => {
  for (const [product, isPromised] of [
    [special.standard, true],
    [special.largeItem, false],
  ] as const) {
    await renderScreen(ShippingScreen, {
      store: phone.store,
      params: { isFromBasket: false, code: phone.skuOf(product), quantity: 1 },
    });
    const { textContent } = await screen.findByTestId('btnTabHomeDelivery');
    expect(textContent!.includes('Free from')).toBe(isPromised);
    cleanup();
  }
});

test('same-day delivery is still offered when the answer with its price was cut off', async () => {
  fail('samedaycost', 'cut');
  await open(shoppers.layla);
  expect(await screen.findByTestId('speed-sameDay')).toBeTruthy();
});

test('same-day delivery is neither shown nor charged once the cart does not allow it any more', async () => {
  const { cart } = await open(shoppers.layla);
  await idle();
  fireEvent.click(await screen.findByTestId('speed-sameDay'));
  await waitFor(() => expect(cart().isSameDay).toBe(true));
  const price = () => screen.getByTestId('checkoutBar').textContent;
  await idle();
  const before = price();
  // The courier's usual day would contradict it.
  expect(screen.getByTestId('orderSummary').textContent).not.toContain('Delivery in');

  act(() => NavigationService.navigationToScreen('addressList'));
  await phone.settled(phone.add(phone.skuOf(special.dropShip)));
  act(NavigationService.goBack);
  await waitFor(() => expect(cart().isSameDay).toBe(false));
  expect(errorAlert).toHaveBeenCalledExactlyOnceWith({
    message: expect.stringContaining('available: Same-day delivery'),
  });
  await idle();
  expect(screen.queryByTestId('speed-sameDay')).toBeNull();
  expect(screen.getByTestId('orderSummary').textContent).not.toContain('Same-day');
  expect(price()).not.toBe(before);
  press('btnProceedToCheckoutButton');
  await screen.findByTestId('payment');
  expect(cart().isSameDay).toBe(false);
});
