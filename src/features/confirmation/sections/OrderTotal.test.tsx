import { screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { Order } from '@/features/orders/models/Order';
import { wayCodes } from '@/features/orders/waysToPay';
import { readModel } from '@/models/model';
import { isHybris } from '@/root';
import { renderScreen } from '@/testing/render';
import { OrderTotal } from './OrderTotal';

test.each([
  ['shows its amounts and total', 100, 0, ['100'], '100'],
  ['to be paid in cash leaves out what was cancelled', 100, 30, ['100', '30'], '70'],
  // Hybris may also have left out a gift card, so the total may be wrong too.
  ['without one of its discounts hides the amounts', 90, 0, [], isHybris ? undefined : '90'],
])('an order %s', async (_, value, cancelledAmount, shownAmounts, shownTotal) => {
  const order = readModel(Order, {
    subTotal: { value: 100 },
    totalPrice: { value },
    paymentMode: { code: wayCodes.COD },
    cancelledAmount,
  });
  await renderScreen(() => <OrderTotal order={order} />);
  const read = (testId: string) =>
    screen.queryAllByTestId(testId).map(({ textContent }) => /\d+/.exec(textContent)?.[0]);
  expect(read('txtValue')).toEqual(shownAmounts);
  expect(read('txtTotal')[0]).toBe(shownTotal);
});
