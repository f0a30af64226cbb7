/*
 * Plays one checkout against the sandbox and compares the finished order with what the screen
 * showed last. `openDelivery` signs in, fills the basket and renders the delivery screen. The test
 * then changes address and time, lets one change fail, and pays twice: the first attempt leaves no
 * order, the second makes it.
 */
import { act, cleanup, fireEvent, screen, waitFor } from '@testing-library/react';
import { afterEach, expect, test } from 'vitest';
import { ToastHost } from '@/components/notice/ToastHost';
import { PaymentScreen } from '@/features/payment/screens/PaymentScreen';
import { AuthService } from '@/features/session/services/AuthService';
import { ShippingScreen } from '@/features/shipping/screens/ShippingScreen';
import { LocaleService } from '@/i18n/LocaleService';
import { isHybris } from '@/root';
import { allQuiet } from '@/testing/allQuiet';
import { special } from '@/testing/catalogue';
import { keptCards, ordersNow } from '@/testing/checkout';
import { payWith, press, readyToPay, type } from '@/testing/payment';
import { phone } from '@/testing/phone';
import { renderScreen } from '@/testing/render';
import { sandbox } from '@/testing/sandbox';
import { accountOf, cast, shoppers } from '@/testing/shoppers';

/**
 * The button that leads to the payment has a different test id in each build.
 */
const proceedButton = isHybris ? 'btnProceedToCheckoutButton' : 'bProceedToPayment';

const shopper = isHybris ? shoppers.layla : cast.kw.layla;

afterEach(cleanup);

const Delivery = () => (
  <>
    <ToastHost />
    <ShippingScreen />
  </>
);

/**
 * The basket is filled before the screen is rendered with the phone's store. The real payment
 * screen is passed along because the test goes on to it, while the confirmation is a mere marker
 * to wait for.
 */
async function openDelivery(): Promise<void> {
  await LocaleService.setLocale({ country: shopper.country });
  await phone.begin();
  await AuthService.enter(await AuthService.signInWithPassword(shopper.email, shopper.password), {
    basketLogin: true,
  });
  await phone.read();
  await phone.settled(phone.add(phone.skuOf(special.largeItem)));
  await phone.read();
  if (isHybris) await phone.askForDelivery();
  await renderScreen(Delivery, {
    store: phone.store,
    params: { isFromBasket: true },
    others: { payment: PaymentScreen, orderConfirmation: () => <output data-testid="confirmation" /> },
  });
  await screen.findByTestId('orderSummary');
}

/**
 * The button must lack `aria-busy` altogether, whereas the summary may have it with a value other
 * than 'true'. The empty `act` then lets updates that are still queued reach the screen.
 */
async function deliverySettled(): Promise<void> {
  await waitFor(() => {
    expect(screen.getByTestId(proceedButton).hasAttribute('aria-busy')).toBe(false);
    expect(screen.getByTestId('orderSummary').getAttribute('aria-busy')).not.toBe('true');
  });
  await act(async () => {});
}

/**
 * Cuts the matched part off the test id of the checked tile: with /^address_/, `address_12` gives
 * `12`. The result is undefined when no tile is checked, but without any matching tile the query
 * throws.
 */
const idOfChosen = (tiles: RegExp) =>
  screen
    .getAllByTestId(tiles)
    .find((tile) => tile.getAttribute('aria-checked') === 'true')
    ?.dataset.testid?.replace(tiles, '');

/**
 * An address that isn't on the screen yet has to be revealed by the button for all addresses.
 */
async function chooseAddress(id: string): Promise<void> {
  if (!screen.queryByTestId(`address_${id}`)) press('btnShowAllAddresses');
  press(`address_${id}`);
}

/**
 * `day` counts from 0 among the days on offer, so 2 is the third one. The time is the first that
 * is offered.
 */
async function chooseTime(day: number): Promise<void> {
  fireEvent.click((await screen.findAllByTestId(/^day-/))[day]);
  fireEvent.click((await screen.findAllByTestId(/^time-/))[0]);
  await screen.findByTestId('chosenSlot');
  await deliverySettled();
}

test('address, time and card of an order are those that the shopper saw last', async () => {
  await openDelivery();
  await deliverySettled();
  // The first and the third address of the account; the second is skipped.
  const [first, , last] = accountOf(shopper).addresses;
  await chooseAddress(first.id);
  await deliverySettled();
  await chooseTime(2);
  await chooseAddress(last.id);
  await deliverySettled();
  expect(screen.queryByTestId('chosenSlot'), 'a time of another area').toBeNull();
  await chooseTime(3);

  // A refused change is undone, and the shopper sees that before the payment.
  const path = isHybris ? 'ffslocation' : 'fulfillment-groups';
  // The fault holds for one request and takes 300 ms, so that the button is pressed while the
  // change of address is still under way.
  sandbox.shared.faults.push({ path, times: 1, delay: 300, failure: 'error' });
  await chooseAddress(first.id);
  press(proceedButton);
  await screen.findByTestId('toast');
  await act(allQuiet);
  await deliverySettled();
  expect(screen.queryByTestId('btnPlaceYourOrder')).toBeNull();
  // Read from the screen and not taken from the earlier calls, because the order has to match what
  // the shopper sees after the refusal.
  const shownAddress = idOfChosen(/^address_/);
  const shownTime = `${idOfChosen(/^day-/)}/${idOfChosen(/^time-/)}`;

  const cards = keptCards(shopper.email);
  // The added card isn't the default, so it can only end up in the order if the choice of the
  // shopper is kept.
  cards.push({ ...cards[0], bin: '555555', lastDigits: '5555', token: 'second', isDefault: false });
  press(proceedButton);
  await screen.findByTestId('btnPlaceYourOrder');
  await readyToPay();
  type('txtCvv', '122');
  fireEvent.click(screen.getByText(/5555/));
  await readyToPay();
  press('btnPlaceYourOrder');
  await readyToPay();
  // The attempt with 122 must leave no order. The card isn't chosen again afterwards, so the
  // choice has to survive the refusal.
  expect(ordersNow()).toEqual([]);
  await payWith('120', 'confirmation');
  const [{ parcels, payments }] = ordersNow();
  // Exactly two parcels are expected. Both go to the shown address, and the second one's slot must
  // contain day and time joined by a slash.
  expect(parcels).toMatchObject([
    { to: { address: { id: shownAddress } } },
    { to: { address: { id: shownAddress } }, slot: expect.stringContaining(shownTime) },
  ]);
  expect(payments).toMatchObject([{ cardNumber: expect.stringMatching(/5555$/) }]);
});
