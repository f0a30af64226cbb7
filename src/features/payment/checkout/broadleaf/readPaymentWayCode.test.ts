import { expect, test } from 'vitest';
import { rememberSentFulfillment } from '@/features/cart/broadleaf/lastSentFulfillment';
import { readPaymentWayCode } from './readPaymentWayCode';

const buildCart = (attributes: object) => ({
  id: '1',
  version: 1,
  fulfillmentGroups: [{ type: 'SHIP', attributes: { ...attributes } }],
});

test.each([
  ['the one that it names', { paymentMode: 'KNET', COD_STATUS: 'NOT_SELECTED' }, 'COD', 'KNET'],
  ['cash, if it says no more than that', { COD_STATUS: 'SELECTED' }, 'KNET', 'COD'],
  ['the one that this phone has sent', { COD_STATUS: 'NOT_SELECTED' }, 'KNET', 'KNET'],
  ['unknown after another phone has ended cash', { COD_STATUS: 'NOT_SELECTED' }, 'COD', undefined],
])('a cart’s way to pay is %s', (_, attributes, sentWay, wayCode) => {
  const cart = buildCart(attributes);
  rememberSentFulfillment(cart, { attributes: { paymentMode: sentWay } });
  expect(readPaymentWayCode(cart)).toBe(wayCode);
});
