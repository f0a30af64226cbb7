import { ApiClientError } from '@/api/ApiClientError';
import { ConfigHelper } from '@/config/ConfigHelper';
import { AreaSelectionSelector } from '@/features/address/state/AreaSelectionSelector';
import type { BroadleafCart } from '@/features/cart/broadleaf/BroadleafCart';
import type { DeliveryAvailability } from '@/features/cart/broadleaf/CheckoutRepository';
import { getNonVirtualFulfillmentGroup } from '@/features/cart/broadleaf/fulfillmentGroups';
import { sendAndStoreFulfillment } from '@/features/cart/broadleaf/sendAndStoreFulfillment';
import { wayCodes } from '@/features/orders/waysToPay';
import { I18nService } from '@/i18n/I18nService';
import { getState } from '@/store/getState';
import { getLastOrRebuiltRequest } from './fulfillmentRequest';

/**
 * Sends the cart's whole delivery again with a way to pay, because fields of its group depend on that. `getCart` is
 * called for each try: another phone may have changed the cart. Resolves with the cart as it is by then.
 */
export async function resendDelivery(
  getCart: () => BroadleafCart | null,
  paymentWayCode: string,
  availability?: DeliveryAvailability,
): Promise<BroadleafCart> {
  const rmsStoreCode = ConfigHelper.isFulfillmentModuleEnabled()
    ? AreaSelectionSelector.getStoreCode(getState())
    : '';
  const buildRequest = () => {
    const cart = getCart();
    const request = cart && getLastOrRebuiltRequest(cart, availability);
    if (!request) throw new ApiClientError(I18nService.t('checkOut:deliveryHasChanged'));
    const addressRefId =
      cart.attributes?.addressRefId || getNonVirtualFulfillmentGroup(cart)?.attributes?.addressRefId;
    const attributes = {
      COD_STATUS: paymentWayCode === wayCodes.COD ? 'SELECTED' : 'NOT_SELECTED',
      paymentMode: paymentWayCode,
      SSE_STATUS_CHECK: false,
      rmsStoreCode,
      addressRefId: addressRefId ?? '',
      regionCode: request.attributes?.regionCode ?? '',
    };
    return { ...request, attributes };
  };
  return sendAndStoreFulfillment(buildRequest, getCart());
}
