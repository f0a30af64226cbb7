/*
 * Turns the collection choice in a cart into one record for the shopper's language. A choice with
 * a store goes through the shared store record, one with a point is looked up and written out
 * here. Without a choice, or when the lookup finds nothing, no record comes back.
 */
import type { Cart } from '../../cart/Cart';
import type { Language } from '../../catalogue/types';
import { pointCalled, storeCalled } from '../../delivery/chooseDelivery';
import { storeRecord } from '../storeRecord';

/** The place where an order is collected. A partner's shop is written like a store. */
export function pointOfService(cart: Cart, language: Language) {
  const { delivery } = cart;
  if (delivery && 'store' in delivery) {
    const store = storeCalled(cart, delivery.store);
    return store && storeRecord(store, language);
  }
  const point = delivery && 'point' in delivery ? pointCalled(cart, delivery.point) : undefined;
  if (!point) return undefined;
  const { latitude, longitude } = point;
  return {
    name: point.id,
    displayName: point.name[language],
    address: { formattedAddress: point.address[language] },
    geoPoint: { latitude, longitude },
    workingHours: point.hours[language],
  };
}
