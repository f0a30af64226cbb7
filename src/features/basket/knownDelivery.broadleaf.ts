import { ConfigHelper } from '@/config/ConfigHelper';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import type { BroadleafCart } from '@/features/cart/broadleaf/BroadleafCart';
import { getNonVirtualFulfillmentGroup } from '@/features/cart/broadleaf/fulfillmentGroups';
import { CartActions } from '@/features/cart/state/CartActions';
import { CartSelector } from '@/features/cart/state/CartSelector.broadleaf';
import { RecommendationSelector } from '@/features/experiments/state/RecommendationSelector';
import { memberFacts } from '@/features/loyalty/memberFacts';
import { modeOf } from '@/features/shipping/broadleaf/fulfillmentOptions';
import { MODE_CODES } from '@/features/shipping/models/deliveryChoice';
import type { RequestResult } from '@/store/request';
import { StoreProviderService } from '@/store/StoreProviderService';

/**
 * Starts the checkout: the back end takes the delivery that the shopper is used to. With what payment is to know of it
 * the delivery step can be left out; nothing when the shopper has to choose, or when the start has failed.
 */
export async function knownDelivery(): Promise<object | undefined> {
  const { dispatch, getState } = StoreProviderService.getStore();
  const before = CartSelector.getBlCart(getState());
  const referenceID = before && getNonVirtualFulfillmentGroup(before)?.referenceNumber;
  if (!ConfigHelper.getSimplifiedCheckoutStatus() || !before || !referenceID) return undefined;
  const { data } = await new Promise<RequestResult & { data?: BroadleafCart }>((onCallback) =>
    dispatch(CartActions.startCheckout({ cartId: before.id, referenceID, onCallback })),
  );
  const state = getState();
  if (data?.attributes?.skipShippingPage !== true || !RecommendationSelector.isShippingSkipped(state)) {
    return undefined;
  }

  const cart = CartSelector.getCart(state);
  const mode = modeOf(getNonVirtualFulfillmentGroup(data)?.fulfillmentOption?.name);
  AnalyticsServiceHelper.trackInitiateSimplifiedCheckout({
    ...memberFacts(state),
    cart,
    hasPaymentInfo: false,
    skipShipping: true,
  });
  const facts = {
    skipShipping: true,
    isClickCollect: mode === 'store',
    isFodelPayment: mode === 'point',
    disableFodelCOD: CartSelector.getFodelEnabled(state)?.isCodAvailable !== true,
    isUserDefaultAddress: data.attributes.useDefaultAddress === true,
  };
  return {
    ...facts,
    modeOfDelivery: mode === 'store' ? MODE_CODES.store : MODE_CODES.home,
    params: { ...facts, totalPrice: cart?.totalPrice, appliedVoucherCodes: cart?.appliedVoucherCodes },
  };
}
