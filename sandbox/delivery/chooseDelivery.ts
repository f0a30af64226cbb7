import type { Cart } from '../cart/Cart';
import { find } from '../catalogue/catalogue';
import { type CollectionPoint, collectionPoints, isCalled, type Store, storesOf } from '../catalogue/places';
import type { Product } from '../catalogue/types';
import { Refusal } from '../Refusal';
import type { World } from '../world';
import { areaIn, checkAddress } from './areas';
import type { DeliveryMode, Destination } from './parcelPlan';
import { findSlot } from './slots';

/** The person who collects an order. */
export interface Recipient {
  name: string;
  email: string;
  /** The number as typed. */
  mobile: string;
}

/** The shopper's choice of delivery. Digital goods come by e-mail in any case. */
export interface Delivery {
  mode: DeliveryMode;
  /** Destination. Without it the order has a price, but cannot be placed. */
  to?: Destination;
  /** Area of the delivery, known even without an address. */
  area: string;
  recipient?: Recipient;
  /** Id of a time of the furniture fleet. */
  slot?: string;
  isSameDay?: boolean;
}

/** Finds a store by any of its codes. */
export const storeCalled = ({ country }: Cart, name: string): Store | undefined =>
  storesOf(country).find((store) => !store.closed && isCalled(store, name));

export const pointCalled = ({ country }: Cart, id: string) =>
  collectionPoints.find((point) => point.country === country && point.id === id);

function checkPlace(cart: Cart, to: Destination): void {
  if ('store' in to && !storeCalled(cart, to.store)) throw new Refusal('unknown store');
  if ('point' in to && !pointCalled(cart, to.point)) throw new Refusal('unknown store');
  if ('address' in to) checkAddress(cart.country, to.address);
}

/** Couriers also bring their parcels to collection points. */
const canGo: Record<DeliveryMode, (delivery: Product['delivery']) => boolean> = {
  home: ({ pickUpOnly }) => !pickUpOnly,
  store: ({ clickAndCollect }) => clickAndCollect,
  point: ({ pickUpOnly, largeItem, vendor }) => !pickUpOnly && !largeItem && vendor?.type !== 'DROPSHIP',
};

/** Goods that need a delivery. */
const goodsOf = ({ lines }: Cart) =>
  lines.flatMap(({ sku }) => {
    const { delivery } = find(sku)?.product ?? {};
    return delivery && !delivery.virtual ? [{ sku, delivery }] : [];
  });

/** Collection points in the cart's country; none when some of its goods can't go there. */
export function findPointsFor(cart: Cart): CollectionPoint[] {
  const goods = goodsOf(cart);
  const isPossible = goods.length > 0 && goods.every(({ delivery }) => canGo.point(delivery));
  return isPossible ? collectionPoints.filter(({ country }) => country === cart.country) : [];
}

/** Refuses goods that cannot be delivered this way. */
function checkGoods(cart: Cart, mode: DeliveryMode): void {
  const refused = goodsOf(cart).find(({ delivery }) => !canGo[mode](delivery));
  if (refused) throw new Refusal('not that way', refused.sku);
}

/** Replaces the earlier choice. */
export function chooseDelivery(
  world: World,
  cart: Cart,
  { mode, to, area, recipient, slot, isSameDay = false }: Delivery,
): void {
  checkGoods(cart, mode);
  if (to) checkPlace(cart, to);
  const code = to && 'address' in to ? to.address.area : area;
  const bookedSlot = slot ? findSlot(world, areaIn(cart.country, code), slot) : undefined;
  if (slot && !bookedSlot) throw new Refusal('slot taken');
  Object.assign(cart, { mode, delivery: to, area: code, recipient, slot: bookedSlot, isSameDay });
  cart.version += 1;
}
