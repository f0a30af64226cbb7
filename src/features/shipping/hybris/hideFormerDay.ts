import { hasAreas } from '@/features/address/form/hasAreas';
import type { Cart } from '@/features/cart/models/Cart.hybris';
import { flattenEntries } from '@/features/cart/models/entrySections';
import { copyWith } from '@/models/model';
import type { DeliveryChoice } from '../models/deliveryChoice';

type Place = Pick<DeliveryChoice, 'mode' | 'address'>;

/** India's new addresses have no area. The cart gets their postal code only at the end of the step. */
export const hasOnlyPostalCode = ({ mode, address }: Place): boolean =>
  mode === 'home' && !hasAreas() && !address?.regionAreaCode;

/** The cart without days, and without the store that sends goods today, where they are those of another address. */
export function hideFormerDay(cart: Cart, place: Place): Cart {
  if (!hasOnlyPostalCode(place)) return cart;
  const entries = flattenEntries(cart.entries).map((line) =>
    copyWith(line, { isFulfillFromStore: false, estimatedDelivery: '' }),
  );
  return copyWith(cart, { entries, deliveryEstimateData: undefined });
}
