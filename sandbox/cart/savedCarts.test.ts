/*
 * Checks that the baskets saved for sample shoppers still have the trait each one is there to
 * show, such as a goods total, a mix of parcels or a way to pay. One world serves all the tests: a
 * basket is looked up in it by country and email, then priced for the shopper's first address.
 * Most checks sit in a table, whose rows each draw one fact from the priced basket and compare it.
 */
import { expect, test } from 'vitest';
import { cast, type ShopperName } from '../catalogue/shoppers';
import { balanceOf } from '../loyalty/ledger';
import { World } from '../world';
import { findOpenCart } from './carts';
import { type PricedCart, priceCart } from './priceCart';

const world = new World();
/** The shopper's basket, priced for delivery to the first saved address. */
const cartOf = (name: ShopperName, home: 'ae' | 'kw' = 'ae') => {
  // A shopper without an open cart would not fail at the `!`: spreading undefined leaves an object
  // with nothing but the area, which then goes to priceCart.
  const { country, email, addresses } = cast[home][name];
  return priceCart({ ...findOpenCart(world, country, email)!, area: addresses[0].area });
};
/**
 * Both balances count together. The fullWallet row needs the basket's total to be no more than
 * this sum, so an exact match passes.
 */
const wallet = (email: string) => balanceOf(world, email, 'refunds') + balanceOf(world, email, 'promotional');

test.each<[ShopperName, string, (cart: PricedCart) => unknown, unknown]>([
  ['member', 'costs just enough for free delivery', ({ goods, delivery }) => [goods, delivery], [150, 0]],
  ['platinum', 'holds goods for more than a thousand', ({ goods }) => goods, 1250],
  [
    'threeCards',
    'is sent in five parcels',
    ({ parcels }) => parcels.map(({ by }) => by),
    ['fleet', 'vendor', 'vendor', 'store', 'courier'],
  ],
  [
    'fullWallet',
    'can be paid from the wallet alone',
    ({ total }) => total <= wallet(cast.ae.fullWallet.email),
    true,
  ],
  [
    'cardHolder',
    'cannot be paid on delivery',
    ({ lines }) => lines.map(({ article }) => article.product.delivery.cashOnDelivery),
    [false],
  ],
  [
    'omani',
    'holds one line to collect and one to deliver',
    ({ lines }) =>
      lines.map(({ article: { product } }) => [
        product.delivery.pickUpOnly,
        product.delivery.clickAndCollect,
      ]),
    [
      [true, true],
      [false, false],
    ],
  ],
  ['firstCardExpired', 'needs no delivery', ({ parcels }) => parcels.map(({ by }) => by), ['virtual']],
])('the basket of "%s" %s', (name, _, fact, expected) => {
  expect(fact(cartOf(name))).toEqual(expected);
});

// Two pieces that come to 150 in the Emirates come to 15 here, and delivery stays free.
test('the same shopper in Kuwait has the same basket, priced in dinars', () => {
  expect(cartOf('member', 'kw')).toMatchObject({ goods: 15, delivery: 0 });
  expect(cartOf('platinum', 'kw').lines).toHaveLength(3);
});
