import { expect, test } from 'vitest';
import { orderBodies } from './orderBodies';

test('an order without a card is sent without a security code and without empty fields', () => {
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
