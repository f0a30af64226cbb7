import { expect, test } from 'vitest';
import { orderBodies } from './orderBodies';

test('orders carry what their way of paying needs, and no empty extras', () => {
  const order = {
    paymentMode: 'APPLE_PAY',
    language: 'en',
    merchant_extra1: '',
    merchant_extra4: 'x',
    cvv: '1',
  };
  expect(orderBodies.withoutCard(order)).toEqual({
    paymentMode: 'APPLE_PAY',
    language: 'en',
    merchant_extra4: 'x',
  });
});
