/*
 * Checks how a return starts from an order's card, and that a past return can still be opened from
 * there. The first cases render the card alone with an order built by hand, while the last one
 * signs in, has an order delivered and goes through the whole details screen. Both begin the phone
 * before rendering, since the render needs its store.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { shipmentsOfOrder } from '@/features/orders/models/shipmentsOfOrder';
import { readOrder } from '@/features/orders/services/readOrder';
import { AuthService } from '@/features/session/services/AuthService';
import { phone } from '@/testing/phone';
import { renderScreen } from '@/testing/render';
import { heldOrder } from '@/testing/returns';
import { reword } from '@/testing/sandbox';
import { shoppers } from '@/testing/shoppers';
import { OrderDetailsScreen } from '../../screens/OrderDetailsScreen';
import { OrderReturns } from './OrderReturns';

test.each([
  ['a gift card begins on the order’s page', 'GIFTCARD', 'itemsInPlace'],
  ['an article that stores accept begins with the choice of a store', 'CART', 'btnReturnAtStore'],
])('the return of %s', async (_, cartType, firstStep) => {
  await phone.begin();
  // This line has to count as open for a return, or the card would have no button to press.
  const entries = [
    { entryNumber: 0, quantity: 1, status: { code: 'RE' }, product: { code: 'A1', name: 'Gift' } },
  ];
  const order = readOrder({ code: '1', cartType, entries });
  await renderScreen(() => <OrderReturns order={order} shipments={shipmentsOfOrder(order)} />, {
    store: phone.store,
  });
  await act(async () => void fireEvent.click(await screen.findByTestId('btnReturnItems')));
  expect(await screen.findByTestId(firstStep)).toBeDefined();
});

test('a return that the order doesn’t count yet can be looked at', async () => {
  const { email, password } = shoppers.layla;
  await phone.begin();
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
  const { number, move, askReturn } = heldOrder(email, { standard: 1 });
  move('delivered');
  askReturn();
  // The order now reports no request although askReturn has just made one.
  reword('"countOfReturnRequests":1', '"countOfReturnRequests":0');
  await renderScreen(OrderDetailsScreen, { store: phone.store, params: { orderId: number } });
  // Here this ID belongs to the link that opens the returns sheet.
  fireEvent.click(await screen.findByTestId('btnAddAddress'));
  await screen.findByTestId('returnDetails');
});
