import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, screen, waitFor } from '@testing-library/react';
import { expect, onTestFinished, test, vi } from 'vitest';
import { OrderConfirmationScreen } from '@/features/confirmation/screens/OrderConfirmationScreen';
import { wayCodes } from '@/features/orders/waysToPay';
import { NavigationService } from '@/navigation/NavigationService';
import { useParams } from '@/navigation/useAppNavigation';
import { pause } from '@/platform/pause';
import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';
import { approveOn, ordersNow, pageOrder } from '@/testing/checkout';
import { waitForKitEvents } from '@/testing/kits';
import { phone } from '@/testing/phone';
import { renderScreen } from '@/testing/render';
import { PlaceOrderService } from './PlaceOrderService';
import type { PlaceOrderRequest } from './PlaceOrderServiceTypes';
import { sentOrders } from './sentOrders';

const PATIENT = { timeout: 20_000 };

const purchases = async () =>
  (await waitForKitEvents('GoogleAnalytics')).filter(([name]) => name === 'purchase');

// All tests have the same order number, which is reported once.
test.each([
  ['is reported as bought', () => waitFor(async () => expect(await purchases()).toHaveLength(1), PATIENT)],
  ['adds what the shopper’s own money paid', () => screen.findByText(/4,711/, {}, PATIENT)],
  ['appears on its confirmation', () => screen.findByText(new RegExp(ordersNow()[0].number), {}, PATIENT)],
])(
  'an order placed after its payment was shown as pending %s',
  async (_, seeOrder) => {
    const sentRequest = await pageOrder();
    const request = { ...sentRequest, ownMoney: 4711 - sentRequest.total };
    await renderScreen(() => <output data-testid="home" />, {
      store: phone.store,
      others: { orderConfirmation: OrderConfirmationScreen },
    });
    let page = '';
    sentOrders.listenForOutcome(request.cartId, (outcome) => {
      if (outcome.kind === 'gateway') page = outcome.url!;
      if (outcome.kind !== 'expected') return;
      const params = { cartId: request.cartId, isPendingPayment: true };
      NavigationService.navigationToScreen('orderConfirmation', params);
    });
    await act(() => sentOrders.send(request, {}));
    sentOrders.handleBankOutcome(request.cartId, { kind: 'authorized' });
    await screen.findByText(/still being checked/, {}, { timeout: 8000 });
    await approveOn(page);
    await seeOrder();
  },
  60_000,
);

const { Navigator, Screen } = createNativeStackNavigator();

const Confirmation = () => <output>{useParams<{ cartId: string }>().cartId}</output>;

test('late orders are shown one after the other, whether they were found or the shop’s response names them', async () => {
  const toOrder = ({ cartId }: PlaceOrderRequest) => ({ code: cartId });
  const mocks = [
    vi
      .spyOn(PlaceOrderService, 'readSentCart')
      .mockImplementation(async (request) => ({ state: 'ordered', order: toOrder(request) })),
    vi
      .spyOn(PlaceOrderService, 'place')
      .mockImplementation(async (request) => ({ kind: 'placed', order: toOrder(request) })),
  ];
  onTestFinished(() => {
    for (const mock of mocks) mock.mockRestore();
  });
  const [first, second, third] = ['first', 'second', 'third'].map((cartId) => ({
    cartId,
    guid: cartId,
    total: 1,
    paymentMode: wayCodes.COD,
  }));
  const orders = [first, second].map((wish, index) => ({ wish, shopper: '', sentAt: Date.now() - index }));
  await LocalStorage.set(LocalStorageKeys.UNFINISHED_ORDER, orders);
  await renderScreen(() => <output data-testid="home" />, {
    store: phone.store,
    others: {
      basketStack: () => (
        <Navigator>
          <Screen name="orderConfirmation" component={Confirmation} />
        </Navigator>
      ),
    },
  });
  await act(() => sentOrders.pollStoredOrders());
  await screen.findByText('first');
  sentOrders.send(third, {});
  await act(() => pause(4000));
  screen.getByText('first');
  act(() => NavigationService.goBack());
  const shown = await screen.findByText(/second|third/, {}, PATIENT);
  const last = shown.textContent === 'second' ? 'third' : 'second';
  await act(() => pause(2000));
  expect(screen.queryByText(last)).toBeNull();
  act(() => NavigationService.goBack());
  await screen.findByText(last, {}, PATIENT);
}, 60_000);
