import type { PricedCart } from '../cart/priceCart';
import { find } from '../catalogue/catalogue';
import type { CountryCode } from '../catalogue/concepts';
import { rounder } from '../catalogue/countries';
import { soldLines } from '../orders/draftOrder';
import type { Order, OrderLine } from '../orders/Order';
import { goodsWorth, keptWorth } from '../orders/worth';
import { findAccount } from '../people/accounts';
import type { World } from '../world';
import { entriesOf, post } from './ledger';

/** Part of the price that comes back into the wallet: a tenth. */
const SHARE = 0.1;

export const hasCashback = (sku: string): boolean =>
  find(sku)?.product.offers.some(({ kind }) => kind === 'cashback') ?? false;

const cashbackFor = (lines: OrderLine[], country: CountryCode): number =>
  rounder(country)(lines.reduce((sum, { sku, paid }) => sum + (hasCashback(sku) ? paid : 0), 0) * SHARE);

/** Cashback that a cart would bring as an order. */
export const cashbackOfCart = (priced: PricedCart, country: CountryCode): number =>
  cashbackFor(soldLines(priced, rounder(country)), country);

/** Cashback of an order: for all that was bought, for goods on their way, and for goods that were kept. */
export function cashbackOf(order: Order) {
  const round = rounder(order.country);
  const lines = order.lines.map((line) => (hasCashback(line.sku) ? line : { ...line, paid: 0 }));
  const only = { ...order, lines };
  const settled = round(keptWorth(only) * SHARE);
  const all = cashbackFor(order.lines, order.country);
  return { all, settled, pending: round(goodsWorth(only) * SHARE - settled) };
}

/** Posts the changes since the last step, for shoppers with a wallet. */
export function postCashback(world: World, order: Order): void {
  const { owner, number, country } = order;
  if (!owner || findAccount(world, owner)?.wallet.state !== 'active') return;
  const cashback = cashbackOf(order);
  for (const state of ['pending', 'settled'] as const) {
    const posted = entriesOf(world, owner)
      .filter((entry) => entry.order === number && entry.purse === 'promotional' && entry.kind === 'earned')
      .reduce((sum, entry) => sum + (entry.state === state ? entry.amount : 0), 0);
    const amount = rounder(country)(cashback[state] - posted);
    post(world, { owner, purse: 'promotional', kind: 'earned', state, amount, order: number });
  }
}
