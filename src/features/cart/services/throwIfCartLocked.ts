import { ApiClientError } from '@/api/ApiClientError';
import { I18nService } from '@/i18n/I18nService';
import { orderedCarts } from './orderedCarts';
import { ordersAwaitingOutcome } from './ordersAwaitingOutcome';

/** Refuses changes while an order is under way: they would be ordered too, or lost with the cart. */
export async function throwIfCartLocked(cartId: string): Promise<void> {
  if ((await orderedCarts.wasJustOrdered(cartId)) || (await ordersAwaitingOutcome.isCartLocked(cartId)))
    throw new ApiClientError(I18nService.t('checkOut:basketIsOrdered'));
}
