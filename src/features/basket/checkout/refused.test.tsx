import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { Text } from 'react-native';
import { expect, test } from 'vitest';
import { sendThrough } from '@/api/ApiClient';
import { ToastHost } from '@/components/notice/ToastHost';
import { CartService } from '@/features/cart/services/CartService';
import { DISCONTINUED, OUT_OF_STOCK } from '@/features/orders/paymentFailures';
import { PaymentScreen } from '@/features/payment/screens/PaymentScreen';
import { AuthService } from '@/features/session/services/AuthService';
import { type Enter, useEnterOrGoBack } from '@/features/shipping/CheckoutStepGate';
import { LocaleService } from '@/i18n/LocaleService';
import { NavigationService } from '@/navigation/NavigationService';
import { isHybris } from '@/root';
import { special } from '@/testing/catalogue';
import { ordersNow, sendCartHome } from '@/testing/checkout';
import { phone, putInBasket } from '@/testing/phone';
import { renderScreen, useTestParams } from '@/testing/render';
import { sandbox } from '@/testing/sandbox';
import { shoppers } from '@/testing/shoppers';
import { BasketScreen } from '../screens/BasketScreen';

const { appliance, freeGift, standard, thousands } = special;

const Home = () => <ToastHost />;
const Delivery = () =>
  useEnterOrGoBack(useTestParams<{ params: { enter: Enter } }>().params?.enter) && <Text>delivery</Text>;

const press = (id: string | RegExp) => act(async () => void fireEvent.click(screen.getAllByTestId(id)[0]));

/**
 * A product is sold out during the first matching request only. The basket shows the usual stock afterwards. `edit`
 * changes the refusal.
 */
function refuseOnce(path: RegExp, edit = (answer: string) => answer): void {
  let isDue = true;
  sendThrough(async (input, init) => {
    const request = new Request(input, init);
    if (!isDue || !path.test(`${request.method} ${request.url}`)) return sandbox.fetch(request);
    isDue = false;
    const sku = phone.skuOf(thousands);
    sandbox.shared.press('stock', sku, 'sell out');
    const answer = await sandbox.fetch(request);
    sandbox.shared.press('stock', sku, 'add ten');
    return new Response(edit(await answer.text()), answer);
  });
}

function leaveOne(sku: string): void {
  for (const button of ['sell out', 'add ten', ...Array(9).fill('sell one')])
    sandbox.shared.press('stock', sku, button);
}

const shopper = isHybris ? shoppers.gold : shoppers.kuwaiti;

async function open(): Promise<void> {
  const { country, email, password } = shopper;
  await LocaleService.setLocale({ country });
  await phone.begin();
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
  await sendCartHome(email);
  await renderScreen(Home, {
    store: phone.store,
    others: {
      basket: BasketScreen,
      basketStack: Delivery,
      payment: PaymentScreen,
      shop: () => <Text>shop</Text>,
    },
  });
  act(() => NavigationService.navigationToScreen('basket'));
  await screen.findByTestId('slBasketItems');
}

async function order(): Promise<void> {
  act(() => NavigationService.navigationToScreen('payment'));
  const isReady = () =>
    waitFor(() => expect(screen.getByTestId('btnPlaceYourOrder').hasAttribute('aria-disabled')).toBe(false));
  await isReady();
  await press(/^mode_COD/);
  await isReady();
  await press('btnPlaceYourOrder');
}

const REFUSED: [string, path: RegExp, goOn: () => Promise<void>][] = [
  ['the delivery', /shipping-?details/, () => press('btnProceedToCheckoutButton')],
  // The other back end names no article when it refuses an order.
  ...(isHybris ? [['the order', /POST .*\/orders/, order] as [string, RegExp, () => Promise<void>]] : []),
];

test.each(REFUSED)(
  'a product that only the refusal of %s names is shown as sold out, for this visit',
  async (_, path, goOn) => {
    await open();
    refuseOnce(path);
    await goOn();
    const sheet = await screen.findByTestId('soldOutSheet');
    expect(sheet.textContent).toContain(thousands.name.en);
    expect(sheet.textContent).not.toContain(standard.name.en);
    expect(screen.queryByTestId('toast')).toBeNull();
    expect(screen.getAllByText('This product is sold out at the moment.')).toHaveLength(1);
    expect(ordersNow()).toEqual([]);

    // The basket stays open beneath.
    act(() => NavigationService.navigationToScreen('shop'));
    act(NavigationService.goBack);
    await waitFor(() => expect(screen.queryByTestId('soldOutLines')).toBeNull());
    await press('btnProceedToCheckoutButton');
    await screen.findByText('delivery');
  },
);

test.each(REFUSED)(
  'a product that is no longer sold, as only the refusal of %s says, can only be removed',
  async (_, path, goOn) => {
    await open();
    refuseOnce(path, (answer) => answer.replace(OUT_OF_STOCK, DISCONTINUED));
    await goOn();
    const sheet = await screen.findByTestId('soldOutSheet');
    expect(sheet.textContent).toContain(thousands.name.en);
    expect(screen.queryByTestId('btnMoveSoldOut')).toBeNull();
    expect(screen.getAllByText('This product is no longer sold.')).toHaveLength(1);
    await press('btnRemoveSoldOut');
    await waitFor(() => expect(phone.pieces()).toEqual([[standard.name.en, 2]]));
    await press('btnProceedToCheckoutButton');
    await screen.findByText('delivery');
  },
);

test('a refusal names what has run short, and what the shop has removed', async () => {
  await open();
  leaveOne(phone.skuOf(standard));
  const [sku, params] = [phone.skuOf(thousands), [phone.lineOf(thousands).product?.code]];
  refuseOnce(/shipping-?details/, (answer) => {
    const cart = phone.storedCart(shopper.email);
    cart.lines = cart.lines.filter((line) => line.sku !== sku);
    cart.version += 1;
    const { cartValidationResponse, ...details } = JSON.parse(answer);
    const [{ statusCode, params: refused }] = cartValidationResponse.globalErrors;
    const short = { statusCode, params: refused.filter((code: string) => code !== params[0]) };
    const globalErrors = [short, { statusCode: DISCONTINUED, params }];
    return JSON.stringify({ ...details, cartValidationResponse: { globalErrors } });
  });
  await press('btnProceedToCheckoutButton');
  await screen.findByText(new RegExp(`enough left of “${standard.name.en}`));
  const notices = screen.getAllByTestId('toast').map(({ textContent }) => textContent);
  expect(notices.join()).toContain(`removed from your basket:${thousands.name.en}`);
});

test('a refusal that names only a product’s free gift shows where it is', async () => {
  await open();
  await act(() => putInBasket(phone.skuOf(appliance)));
  const gift = isHybris ? phone.lineOf(freeGift).productCode : phone.skuOf(freeGift);
  refuseOnce(/shipping-?details/, (answer) => {
    const { cartValidationResponse, ...details } = JSON.parse(answer);
    const [{ statusCode }] = cartValidationResponse.globalErrors;
    const globalErrors = [{ statusCode, params: [gift] }];
    return JSON.stringify({ ...details, cartValidationResponse: { globalErrors } });
  });
  await press('btnProceedToCheckoutButton');
  const notice = await screen.findByText('This product is sold out at the moment.');
  const line = notice.closest('[data-testid^="line_"]');
  expect(line?.textContent).toContain((isHybris ? freeGift : appliance).name.en);
});

test('a shopper who reduces the quantity to what is left goes on to the delivery', async () => {
  await open();
  const line = () => phone.lineOf(thousands);
  await act(() => CartService.setQuantity(line(), 2));
  leaveOne(phone.skuOf(thousands));
  await press('btnProceedToCheckoutButton');
  await screen.findByText(/aren’t enough left/);
  await act(() => CartService.setQuantity(line(), 1));
  await press('btnProceedToCheckoutButton');
  await screen.findByText('delivery');
});

test('after a sign-out, the next shopper sees nothing of a refusal', async () => {
  await open();
  refuseOnce(/shipping-?details/);
  await press('btnProceedToCheckoutButton');
  await screen.findByTestId('soldOutSheet');
  await act(() => AuthService.signOut());
  await act(async () => void (await putInBasket(phone.skuOf(thousands))));
  await screen.findByText(thousands.name.en);
  expect(screen.queryByTestId('soldOutLines')).toBeNull();
  expect(screen.queryByTestId('soldOutSheet')).toBeNull();
});
