import { ApiClientError } from '@/api/ApiClientError';
import { FreeShippingErrorCodes } from '@/api/broadleaf/BLConstants';
import { backEndReason } from '@/api/messageForShopper';
import { ConfigHelper } from '@/config/ConfigHelper';
import type { BroadleafCart } from './BroadleafCart';
import { CheckoutRepository } from './CheckoutRepository';
import { getCheckoutCart } from './cartInStore';

const DELIVERY_NOT_FREE = 'cart.addCode.freeDeliveryNotApplied';

/** Delivery costs are only certain in the payment step. */
function getFreeDeliveryErrorCode(place: 'basket' | 'payment'): string {
  if (place === 'basket') return FreeShippingErrorCodes.APPLY_ON_PAYMENT_PAGE;
  const { amount } = getCheckoutCart()?.cartPricing?.fulfillmentTotal ?? {};
  return amount === 0 ? FreeShippingErrorCodes.FREESHIPPING_THRESHOLD : FreeShippingErrorCodes.INVALID_ITEMS;
}

/** Credit accounts need another call than codes. */
export const removeCartCode = (cartID: string, code: string): Promise<BroadleafCart> =>
  getCheckoutCart()?.creditAccountNumber === code
    ? CheckoutRepository.updateCartWithStoreCredit({ cartID, accountNumber: code, applyCredit: false })
    : CheckoutRepository.deleteVouchers(cartID, code);

/** Explains a refused code for free delivery: the reason depends on where the shopper entered it. */
export async function applyCode(
  place: 'basket' | 'payment',
  cartId: string,
  code: string,
): Promise<BroadleafCart> {
  try {
    return await CheckoutRepository.applyVouchers(cartId, code);
  } catch (error) {
    if (backEndReason(error) !== DELIVERY_NOT_FREE) throw error;
    throw new ApiClientError(ConfigHelper.getApiErrorMessagesByError(getFreeDeliveryErrorCode(place)));
  }
}
