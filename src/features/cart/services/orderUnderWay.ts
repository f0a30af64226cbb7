import { ApiClientError } from '@/api/ApiClientError';
import { I18nService } from '@/i18n/I18nService';
import { providedLater } from '@/utils/providedLater';

/**
 * Tells whether an order of a cart may still arrive; without a cart, whether any order of the present shopper may. Filled
 * by the feature that sends orders.
 */
export const orderUnderWay = providedLater<(cartId?: string) => Promise<boolean>>();

/** Refuses changes while an order is under way: they would be bought along, or lost with the cart. */
export async function refuseWhileOrdered(cartId: string): Promise<void> {
  if (await orderUnderWay.current()?.(cartId)) {
    throw new ApiClientError(I18nService.t('checkOut:basketIsOrdered'));
  }
}
