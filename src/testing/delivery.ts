import { findCart } from '../../sandbox/cart/carts';
import { areas, findArea, specialStore } from '../../sandbox/catalogue/places';
import { chooseDelivery } from '../../sandbox/delivery/chooseDelivery';
import { storeRecord } from '../../sandbox/services/storeRecord';
import { sell, stockOf } from '../../sandbox/stock/stock';
import { phone } from './phone';
import { sandbox } from './sandbox';

/** The back ends' side of a delivery. */
export const delivery = {
  store: (country: keyof typeof specialStore) => specialStore[country].threeCodes,
  recordOf: (store: (typeof specialStore)['ae']['threeCodes']) => storeRecord(store, 'en'),
  /** The first area of a zone: "Z1" lies near the warehouse, "Z2" does not. */
  area: (country: string, zone: 'Z1' | 'Z2') =>
    areas.find((area) => area.country === country && area.zone === zone)!,
  regionOf: (code: string) => findArea(code)?.region,
  /** A guest's cart as the back end has it. */
  cart: () => findCart(sandbox.shared, [phone.basket().guid])!,
  sellOut: (sku: string) => sell(sandbox.shared, sku, stockOf(sandbox.shared, sku)),
  chooseElsewhere: () => chooseDelivery(sandbox.shared, delivery.cart(), { mode: 'store', area: '' }),
};
