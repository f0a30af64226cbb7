import { ConfigHelper } from '@/config/ConfigHelper';
import { isPlaceholder } from '@/features/address/book/broadleaf/placeholderAddress';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { CheckoutRepository } from '@/features/cart/broadleaf/CheckoutRepository';
import { getNonVirtualFulfillmentGroup } from '@/features/cart/broadleaf/fulfillmentGroups';
import { kept } from '@/features/cart/broadleaf/keepCart';
import { changeCart } from '@/features/cart/services/changeCart';
import { CartSelector } from '@/features/cart/state/CartSelector.broadleaf';
import { ExperimentSelector } from '@/features/experiments/state/ExperimentSelector';
import { modeOf } from '@/features/shipping/broadleaf/fulfillmentOptions';
import { MODE_CODES } from '@/features/shipping/models/deliveryChoice';
import { StoreProviderService } from '@/store/StoreProviderService';

/**
 * Starts the checkout with the shopper's usual delivery. Returns what payment needs to know when the delivery step can
 * be skipped; undefined when the shopper has to choose, or when the start has failed.
 */
export async function knownDelivery(): Promise<object | undefined> {
  const { getState } = StoreProviderService.getStore();
  const before = CartSelector.getBlCart(getState());
  const referenceID = before && getNonVirtualFulfillmentGroup(before)?.referenceNumber;
  if (!ConfigHelper.getSimplifiedCheckoutStatus() || !before || !referenceID) return undefined;
  const cart = await changeCart({
    name: 'startCheckout',
    send: async () => kept(CheckoutRepository.startCheckoutApi({ cartId: before.id, referenceID })),
  }).catch(() => undefined);
  const state = getState();
  if (cart?.attributes?.skipShippingPage !== true || !ExperimentSelector.isShippingSkipped(state)) {
    return undefined;
  }

  const group = getNonVirtualFulfillmentGroup(cart);
  if (isPlaceholder(group?.address)) return undefined;
  AnalyticsServiceHelper.trackInitiateSimplifiedCheckout({
    cart: CartSelector.getCart(state),
    skipShipping: true,
  });
  const mode = modeOf(group?.fulfillmentOption?.name);
  return { skipShipping: true, modeOfDelivery: mode === 'store' ? MODE_CODES.store : MODE_CODES.home };
}
