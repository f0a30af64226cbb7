import { AlertHelper } from '@/components/notice/AlertHelper';
import { reportFailedAdd } from '@/features/analytics/performance/reportFailedAdd';
import { addToBasket } from '@/features/cart/services/addToBasket';
import { type City, saveWarehouse } from '@/features/productDetails/delivery/useCity';
import { I18nService } from '@/i18n/I18nService';
import { rememberShopperNow } from '@/store/shopperNow';
import { ConceptUtils } from '@/utils/ConceptUtils';

/** Tells the shopper that a listed product is in the basket. */
export const reportAdded = (): void =>
  AlertHelper.success({
    title: ConceptUtils.getLocalizedConceptName(),
    message: I18nService.t('common:successfullyAddedToBasket'),
  });

/**
 * Puts a listed product into the basket. Resolves to true if it was added and the same shopper is still signed in, so
 * that the list may be changed. `source` names the place in reports of failures.
 */
export async function addFromList(
  article: Parameters<typeof addToBasket>[0],
  city: City,
  source?: string,
): Promise<boolean> {
  const hasShopperChanged = rememberShopperNow();
  const { result, reason } = await addToBasket(article);
  if (hasShopperChanged()) return false;
  if (result === 'added') {
    saveWarehouse(city);
    return true;
  }
  AlertHelper.error({ message: reason });
  reportFailedAdd(source);
  return false;
}
