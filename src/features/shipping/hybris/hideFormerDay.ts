import { hasAreas } from '@/features/address/form/hasAreas';
import type { Cart } from '@/features/cart/models/Cart.hybris';
import { flattenEntries } from '@/features/cart/models/entrySections';
import { copyWith } from '@/models/model';
import type { DeliveryChoice } from '../models/deliveryChoice';

type Place = Pick<DeliveryChoice, 'mode' | 'address'>;

/**
 * False for India's new addresses: they have no area, and their postal code is sent only with the payment. Until then, the
 * cart has the days of the former address.
 */
export const isDayKnown = ({ mode, address }: Place): boolean =>
  mode !== 'home' || hasAreas() || Boolean(address?.regionAreaCode);

/** The cart without days, and without the store that sends goods today, where they are those of another address. */
export function hideFormerDay(cart: Cart, place: Place): Cart {
  if (isDayKnown(place)) return cart;
  const entries = flattenEntries(cart.entries).map((line) =>
    copyWith(line, { isFulfillFromStore: false, estimatedDelivery: '' }),
  );
  return copyWith(cart, { entries, deliveryEstimateData: undefined });
}
