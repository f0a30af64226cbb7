import type { Cart } from '../cart/Cart';
import type { Order } from './Order';

const DAY = 24 * 60 * 60 * 1000;

/** Voucher for the next purchase in a store, given for collecting an order. */
export const collectVoucher = ({ mode }: Cart, { placedAt }: Order) =>
  mode === 'store'
    ? { offerDiscount: '10', validity: new Date(placedAt + 30 * DAY).toISOString().slice(0, 10) }
    : undefined;
