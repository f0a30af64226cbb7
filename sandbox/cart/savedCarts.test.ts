import { expect, test } from 'vitest';
import { cast, type ShopperName } from '../catalogue/shoppers';
import { balanceOf } from '../loyalty/ledger';
import { World } from '../world';
import { findOpenCart } from './carts';
import { type PricedCart, priceCart } from './priceCart';

const world = new World();
/** The basket on its way to the shopper's address. */
const cartOf = (name: ShopperName, home: 'ae' | 'kw' = 'ae') => {
  const { country, email, addresses } = cast[home][name];
  return priceCart({ ...findOpenCart(world, country, email)!, area: addresses[0].area });
};
const wallet = (email: string) => balanceOf(world, email, 'refunds') + balanceOf(world, email, 'promotional');

test.each<[ShopperName, string, (cart: PricedCart) => unknown, unknown]>([
  ['member', 'costs as much as free delivery asks for', ({ goods, delivery }) => [goods, delivery], [150, 0]],
  ['platinum', 'holds goods of four digits', ({ goods }) => goods, 1250],
  [
    'threeCards',
    'comes in five parcels',
    ({ parcels }) => parcels.map(({ by }) => by),
    ['fleet', 'vendor', 'vendor', 'store', 'courier'],
  ],
  ['fullWallet', 'is covered by the wallet', ({ total }) => total <= wallet(cast.ae.fullWallet.email), true],
  [
    'cardHolder',
    'cannot be paid on delivery',
    ({ lines }) => lines.map(({ found }) => found.product.delivery.cashOnDelivery),
    [false],
  ],
  [
    'omani',
    'is half to collect, half to send',
    ({ lines }) =>
      lines.map(({ found: { product } }) => [product.delivery.pickUpOnly, product.delivery.clickAndCollect]),
    [
      [true, true],
      [false, false],
    ],
  ],
  ['firstCardExpired', 'needs no delivery', ({ parcels }) => parcels.map(({ by }) => by), ['virtual']],
])('the basket of "%s" %s', (name, _, fact, expected) => {
  expect(fact(cartOf(name))).toEqual(expected);
});

test('the twin in Kuwait has the same basket in other money', () => {
  expect(cartOf('member', 'kw')).toMatchObject({ goods: 15, delivery: 0 });
  expect(cartOf('platinum', 'kw').lines).toHaveLength(3);
});
