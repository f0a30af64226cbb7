import { screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { Order } from '@/features/orders/models/Order';
import { ObjectMapper } from '@/models/ObjectMapper';
import { renderScreen } from '@/testing/render';
import { OrderTotal } from './OrderTotal';

test.each([
  ['are shown beside its total', 100, '100'],
  ['are hidden when a discount is missing among them', 90, ''],
])('an order’s amounts %s', async (_, total, shownAmounts) => {
  const order = ObjectMapper.deserialize(Order, { subTotal: { value: 100 }, totalPrice: { value: total } });
  await renderScreen(() => <OrderTotal order={order} />);
  expect(screen.getByTestId('txtTotal').textContent).toContain(String(total));
  const amounts = screen.queryAllByTestId('txtValue').map(({ textContent }) => /\d+/.exec(textContent)?.[0]);
  expect(amounts.join()).toBe(shownAmounts);
});
