import { rounder } from '../catalogue/countries';
import { entriesOf, type Purse } from '../loyalty/ledger';
import type { Order } from '../orders/Order';
import type { WayName } from '../payment/waysToPay';
import type { World } from '../world';
import { priceIn } from './hybris/carts/cartRecord';
import { wayOf } from './returnCalls';

const OF_THE_SHOP: Purse[] = ['refunds', 'promotional', 'credit'];

/** Refunds of an order by destination; undefined if there are none yet. */
export function refundRecord(world: World, order: Order, codeOf: (way: WayName) => string) {
  const { payments, owner, country, number } = order;
  const round = rounder(country);
  const money = priceIn(country);
  const total = round(
    payments.reduce((sum, { state, givenBack }) => sum + (state === 'paid' ? givenBack : 0), 0),
  );
  if (total === 0) return undefined;
  const inside = entriesOf(world, owner ?? '')
    .filter(
      ({ order: of, kind, purse }) => of === number && kind === 'refunded' && OF_THE_SHOP.includes(purse),
    )
    .reduce((sum, { amount }) => sum + amount, 0);
  // Refunds from before today are in no ledger, only in the return itself.
  const wasToWallet = order.returns.some(
    ({ refundTo, steps }) => refundTo === 'wallet' && steps.at(-1)?.name === 'refunded',
  );
  const toWallet = inside === 0 && wasToWallet ? total : Math.min(total, round(inside));
  return {
    totalRefundAmount: money(total),
    myCreditAmount: money(toWallet),
    pgRefundAmount: money(round(total - toWallet)),
    pgRefundMode: codeOf(wayOf(world, order)),
  };
}
