import { expect, test } from 'vitest';
import { RouteNames } from '@/navigation/RouteNames';
import { handlePlaceOrderErrorNavigations } from './paymentFailures';

test.each([
  ['gdms.slot.notavailable.error.message', RouteNames.shipping],
  ['varnelshops.delivery.not.available', RouteNames.shipping],
  ['cart.delivery.address.missing', RouteNames.shipping],
  ['product.outofstock.error.msg', RouteNames.basket],
  ['checkout.card.expired.error', ''],
])('an order refused for "%s" is mended in "%s"', (code, screen) => {
  expect(handlePlaceOrderErrorNavigations(code, false)).toBe(screen);
});
