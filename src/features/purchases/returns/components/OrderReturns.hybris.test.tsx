import { act, fireEvent, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { shipmentsOfOrder } from '@/features/orders/models/shipmentsOfOrder';
import { readOrder } from '@/features/orders/services/readOrder';
import { phone } from '@/testing/phone';
import { renderScreen } from '@/testing/render';
import { OrderReturns } from './OrderReturns';

test.each([
  ['a gift card begins on the order’s page', 'GIFTCARD', 'itemsInPlace'],
  ['an article that stores accept begins with the choice of a store', 'CART', 'btnReturnAtStore'],
])('the return of %s', async (_, cartType, firstStep) => {
  await phone.begin();
  const entries = [{ entryNumber: 0, quantity: 1, status: { code: 'RE' }, product: { code: 'A1', name: 'Gift' } }];
  const order = readOrder({ code: '1', cartType, entries });
  await renderScreen(() => <OrderReturns order={order} shipments={shipmentsOfOrder(order)} />, {
    store: phone.store,
  });
  await act(async () => void fireEvent.click(await screen.findByTestId('btnReturnItems')));
  expect(await screen.findByTestId(firstStep)).toBeDefined();
});
