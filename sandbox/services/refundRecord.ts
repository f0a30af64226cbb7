import { rounder } from '../catalogue/countries';
import type { Order } from '../orders/Order';
import type { WayName } from '../payment/waysToPay';
import type { World } from '../world';
import { priceIn } from './hybris/carts/cartRecord';
import { wayOf } from './returnCalls';

/** Refunds of an order by destination; undefined if there are none yet. */
export function refundRecord(world: World, order: Order, codeOf: (way: WayName) => string) {
  const { country, refunded } = order;
  const { outside, giftCards, here } = refunded;
  const money = priceIn(country);
  const total = rounder(country)(outside + giftCards + here);
  if (total === 0) return undefined;
  return {
    totalRefundAmount: money(total),
    myCreditAmount: money(here),
    refundVoucherAmount: money(giftCards),
    pgRefundAmount: money(outside),
    pgRefundMode: codeOf(wayOf(world, order)),
  };
}
