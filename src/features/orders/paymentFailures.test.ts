/*
 * Pins which screen screenToMend names for codes of several services, for an ordinary basket
 * without gift cards.
 */
import { expect, test } from 'vitest';
import { screenToMend } from './paymentFailures';

// An empty string means that the payment step itself mends it. That is why
// clickcollect.invalid.payment.mode differs from its two neighbours.
test.each([
  ['gdms.slot.notavailable.error.message', 'shipping'],
  ['SLOT_UNAVAILABLE', 'shipping'],
  ['FULFILLMENT_LOCATION_UNAVAILABLE', 'shipping'],
  ['varnelshops.delivery.not.available', 'shipping'],
  ['clickcollect.pos.invalid', 'shipping'],
  ['clickcollect.cart.ineligible', 'shipping'],
  ['clickcollect.invalid.payment.mode', ''],
  ['cart.delivery.address.missing', 'shipping'],
  ['product.outofstock.error.msg', 'basket'],
  ['product.lowstock.error.msg', 'basket'],
  ['cart.generic.checkout.global.error', 'basket'],
  ['checkout.card.expired.error', ''],
])('an order refused for "%s" can be corrected in "%s"', (code, screen) => {
  // With false here basket errors lead to the basket and not to productDetails.
  expect(screenToMend(code, false)).toBe(screen);
});
