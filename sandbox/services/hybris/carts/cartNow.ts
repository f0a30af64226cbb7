import type { Context } from 'hono';
import type { Cart } from '../../../cart/Cart';
import { findArea } from '../../../catalogue/places';
import { minutesToCutoff, promiseBy } from '../../../delivery/promise';
import { pricedFor } from '../../../payment/tenders';
import type { SandboxEnv } from '../../../service';
import { languageOf } from '../calls';
import { wholeRecord } from '../carts';

/** Delivery date of the whole cart: that of its slowest parcel, else the courier's. */
export function estimateOf(c: Context<SandboxEnv>, cart: Cart) {
  const parcels = pricedFor(c.var.world, cart).parcels.map(({ by }) => by);
  const by =
    cart.mode === 'home' ? (parcels.every((one) => one === 'vendor') ? 'vendor' : 'courier') : 'pickUp';
  const area = cart.mode === 'home' ? findArea(cart.area) : undefined;
  const { message } = promiseBy(by, languageOf(c), area);
  return {
    deliveryEstimateMessage: message,
    remainingCutoffTimeInMinutes: minutesToCutoff(),
  };
}

export const cartNow = (c: Context<SandboxEnv>, cart: Cart) => ({
  ...wholeRecord(c, cart),
  deliveryEstimateData: estimateOf(c, cart),
});
