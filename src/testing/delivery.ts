import { findCart } from '../../sandbox/cart/carts';
import { areas, collectionPoints, findArea, specialStore } from '../../sandbox/catalogue/places';
import { chooseDelivery } from '../../sandbox/delivery/chooseDelivery';
import { daysFor, fillSlot } from '../../sandbox/delivery/slots';
import { stationRecord } from '../../sandbox/services/stationRecord';
import { storeRecord } from '../../sandbox/services/storeRecord';
import { sell, stockOf } from '../../sandbox/stock/stock';
import { phone } from './phone';
import { sandbox } from './sandbox';

/** The back ends' data for deliveries. */
export const delivery = {
  store: (country: keyof typeof specialStore) => specialStore[country].flagship,
  /** The code of a warehouse where large items are collected. */
  warehouse: (country: keyof typeof specialStore) => specialStore[country].warehouse.code,
  recordOf: (store: (typeof specialStore)['ae']['flagship']) => storeRecord(store, 'en'),
  /** The first area of a zone: "Z1" is near the warehouse, "Z2" is not. */
  area: (country: string, zone: 'Z1' | 'Z2') =>
    areas.find((area) => area.country === country && area.zone === zone)!,
  /** The id of a collection point. */
  point: (country: string, takesCash?: boolean) =>
    collectionPoints.find(
      (point) => point.country === country && point.cashOnDelivery === (takesCash ?? point.cashOnDelivery),
    )!.id,
  stationOf: (id: string) => stationRecord(collectionPoints.find((point) => point.id === id)!, 'en', 1),
  /** A delivery time on the first day on which large items can be delivered to an area. */
  slot(code: string, at = 0) {
    const [{ slots, date, isExpress }] = daysFor(sandbox.shared, findArea(code)!);
    return { ...slots[at], date, isExpress };
  },
  /** Somebody else takes the last place of a delivery time. */
  fillSlot: (id: string) => fillSlot(sandbox.shared, id),
  nameOf: (code: string) => findArea(code)?.name.en,
  regionOf: (code: string) => findArea(code)?.region,
  /** The guest's cart in the back end. */
  cart: () => findCart(sandbox.shared, [phone.basket().guid])!,
  sellOut: (sku: string) => sell(sandbox.shared, sku, stockOf(sandbox.shared, sku)),
  chooseElsewhere: () => chooseDelivery(sandbox.shared, delivery.cart(), { mode: 'store', area: '' }),
};
