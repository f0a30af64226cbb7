import { ApiClientError } from '@/api/ApiClientError';
import { I18nService } from '@/i18n/I18nService';
import { providedLater } from '@/utils/providedLater';

/** Whether an order of a cart may still come, or any of who shops now. Whoever sends orders fills it. */
export const orderUnderWay = providedLater<(cartId?: string) => Promise<boolean>>();

/** What is changed now would be bought along, or lost with the cart. */
export async function refuseWhileOrdered(cartId: string): Promise<void> {
  if (await orderUnderWay.current()?.(cartId)) {
    throw new ApiClientError(I18nService.t('checkOut:basketIsOrdered'));
  }
}
