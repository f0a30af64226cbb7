import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { ordersChanged } from '@/features/orders/ordersChanged';
import { AuthService } from '@/features/session/services/AuthService';
import { LocaleService } from '@/i18n/LocaleService';
import { NavigationService } from '@/navigation/NavigationService';
import { isHybris } from '@/root';
import { allQuiet } from '@/testing/allQuiet';
import { heldOrders } from '@/testing/orders';
import { phone } from '@/testing/phone';
import { renderScreen } from '@/testing/render';
import { heldOrder } from '@/testing/returns';
import { need, reword, sandbox } from '@/testing/sandbox';
import { holdBack } from '@/testing/shop';
import { shoppers } from '@/testing/shoppers';
import { rescheduleMemory } from '../reschedule/rescheduleMemory';
import { CancelReturnOrderScreen } from '../returns/screens/CancelReturnOrderScreen';
import { OrderDetailsScreen } from './OrderDetailsScreen';

test.each([
  ['the page of an order', OrderDetailsScreen],
  ['the page for cancelling an order', CancelReturnOrderScreen],
])('%s stays below the page of another order, and is complete after going back', async (_, Screen) => {
  const { email, password, country } = isHybris ? shoppers.layla : shoppers.kuwaiti;
  await LocaleService.setLocale({ country });
  await phone.begin();
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
  const [first, second] = [heldOrder(email, { standard: 1 }), heldOrder(email, { oneSize: 1 })];
  const isFirstShown = () =>
    Screen === OrderDetailsScreen
      ? screen.queryByTestId('orderDetails')?.textContent.includes(first.number)
      : screen.queryByTestId(/^tick_/) !== null;
  await renderScreen(Screen, {
    store: phone.store,
    params: { orderId: first.number, currentMode: 'cancel' },
    others: { orderDetails: OrderDetailsScreen },
  });
  await waitFor(() => expect(isFirstShown()).toBe(true));
  act(() => NavigationService.navigationToScreen('orderDetails', { orderId: second.number }));
  await waitFor(() => expect(screen.getByTestId('orderDetails').textContent).toContain(second.number));
  // As after a late answer about the first order.
  act(() => ordersChanged.send(first.number));
  expect(screen.getByTestId('orderDetails').textContent).toContain(second.number);
  act(() => NavigationService.goBack());
  await waitFor(() => expect(isFirstShown()).toBe(true));
});

test('a second press on "Rate products" does not keep the sheet from opening', async () => {
  const { email, password, country } = isHybris ? shoppers.layla : shoppers.kuwaiti;
  await LocaleService.setLocale({ country });
  await phone.begin();
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
  const order = heldOrder(email, { standard: 1 });
  order.move('delivered');
  await renderScreen(OrderDetailsScreen, { store: phone.store, params: { orderId: order.number } });
  const button = await screen.findByTestId('btnRateProducts');
  const press = async () => {
    const answer = holdBack(({ url }) => /reviews/.test(url));
    await act(async () => void fireEvent.click(button));
    return answer;
  };
  const first = await press();
  await waitFor(() => expect(button.getAttribute('aria-busy')).toBe('true'));
  const second = await press();
  first();
  await screen.findByTestId('reviewSheet');
  second();
  await waitFor(() => expect(button.getAttribute('aria-busy')).toBeNull());
});

test.runIf(isHybris)('an order that a provider charged in dollars says how many', async () => {
  const { email, password } = shoppers.regular;
  await phone.begin();
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
  const { number } = heldOrders(email).find(({ payments }) =>
    payments.some(({ kind }) => kind === 'paypal'),
  )!;
  await renderScreen(OrderDetailsScreen, { store: phone.store, params: { orderId: number } });
  expect((await screen.findByTestId('totalInDollars')).textContent).toMatch(/\$\d+\.\d\d/);
});

test('opening the returns also updates the order itself', async () => {
  if (!isHybris) need('experiments');
  const { email, password, country } = isHybris ? shoppers.layla : shoppers.kuwaiti;
  await LocaleService.setLocale({ country });
  await phone.begin();
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
  const order = heldOrder(email, { standard: 1 });
  order.move('delivered');
  order.askReturn();
  await renderScreen(OrderDetailsScreen, { store: phone.store, params: { orderId: order.number } });
  const button = await screen.findByTestId('btnAddAddress');
  expect(screen.queryByTestId('btnReturnItems')).toBeNull();
  order.moveReturn(0, 'return not fetched');
  await act(async () => void fireEvent.click(button));
  await screen.findByTestId('btnReturnItems');
  const { textContent } = screen.getByTestId('orderReturns');
  expect(textContent).toContain(isHybris ? '1 return' : 'Returns and refunds');
  expect(textContent).not.toContain('Return of 1 item');
});

test.skipIf(isHybris)('an opened order asks for its cashback once', async () => {
  const { email, password, country } = shoppers.kuwaiti;
  await LocaleService.setLocale({ country });
  await phone.begin();
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
  const { number } = heldOrder(email, { standard: 1 });
  const answerReturns = holdBack(({ url }) => url.includes('return-status'));
  await renderScreen(OrderDetailsScreen, { store: phone.store, params: { orderId: number } });
  await screen.findByTestId('orderDetails');
  answerReturns();
  await allQuiet();
  const calls = sandbox.shared.requests.filter(({ path }) => path.endsWith(`/cashback/${number}`));
  expect(calls).toHaveLength(1);
});

test.skipIf(isHybris).each([
  ['touch', fireEvent.mouseDown],
  ['turn of the mouse wheel', fireEvent.wheel],
])('the hint about help disappears at the first %s', async (_, move) => {
  const { email, password, country } = shoppers.kuwaiti;
  await LocaleService.setLocale({ country });
  await phone.begin();
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
  const { number } = heldOrder(email, { standard: 1 });
  await renderScreen(OrderDetailsScreen, { store: phone.store, params: { orderId: number } });
  await screen.findByTestId('helpHint');
  move(await screen.findByTestId('orderDetails'));
  expect(screen.queryByTestId('helpHint')).toBeNull();
});

test.each([
  ['page', '"trackingURL"', '"otherURL"'],
  ['number', '"trackingID":', '"trackingID":"-","otherID":'],
])('a parcel on its way can’t be tracked without the carrier’s %s', async (missing, text, replacement) => {
  const { email, password, country } = isHybris ? shoppers.layla : shoppers.kuwaiti;
  await LocaleService.setLocale({ country });
  await phone.begin();
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
  const order = heldOrder(email, { standard: 1 });
  order.move('shipped');
  reword(text, replacement);
  await renderScreen(OrderDetailsScreen, { store: phone.store, params: { orderId: order.number } });
  await screen.findByTestId('orderDetails');
  const number = screen.queryByTestId('txtTrackingNumber')?.textContent ?? '';
  expect([number.includes(order.number), screen.queryByTestId('btnTrack')]).toEqual([
    missing === 'page',
    null,
  ]);
});

test.runIf(isHybris)('a delivery whose day is being changed can still be tracked', async () => {
  const { email, password } = shoppers.regular;
  await phone.begin();
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
  const { number } = heldOrders(email).find(({ parcels }) => parcels.some(({ slot }) => slot))!;
  reword('"isNpsRatingCompleted"', '"trackingURL":"https://carrier.example/1","isNpsRatingCompleted"');
  await rescheduleMemory.setStarted(number);
  await renderScreen(OrderDetailsScreen, { store: phone.store, params: { orderId: number } });
  const note = await screen.findByTestId('lblRescheduling');
  expect(note.parentElement!.querySelector('[data-testid=btnTrack]')).not.toBeNull();
  // The page stays open for half an hour.
  const { now } = Date;
  const clock = vi.spyOn(Date, 'now').mockImplementation(() => now() + 30 * 60_000);
  act(() => ordersChanged.send(number));
  await screen.findByTestId('btnReschedule');
  clock.mockRestore();
});
