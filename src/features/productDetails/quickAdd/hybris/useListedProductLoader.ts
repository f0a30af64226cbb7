import { useState } from 'react';
import { loadProducts } from '@/features/content/services/railProducts';
import { I18nService } from '@/i18n/I18nService';
import type { SearchProduct } from '@/models/SearchProduct';
import { Logger } from '@/utils/Logger';
import { lateResponseGuard } from '@/utils/lateResponseGuard';
import { numberInCode } from '@/utils/productCodes';

const fetchListed = async (code: string): Promise<SearchProduct | undefined> =>
  (await loadProducts([numberInCode(code)]))[0];

/**
 * Loads another colour of a listed product, or another product in its place. Of several presses the last one counts.
 */
export function useListedProductLoader(setError: (error: string) => void) {
  const [ignoreEarlier] = useState(lateResponseGuard);
  const [pendingCode, setPendingCode] = useState('');
  return {
    /** The pressed colour is marked at once, so that another press can replace it. */
    pendingCode,
    /** With `colour`, the product is loaded in that colour if it has it. */
    async load(code: string, onLoaded: (product: SearchProduct) => void, colour = ''): Promise<void> {
      const isCurrent = ignoreEarlier();
      setPendingCode(code);
      try {
        const firstProduct = await fetchListed(code);
        const hasColour = !colour || firstProduct?.color === colour;
        const sibling = hasColour ? undefined : firstProduct?.siblings.find(({ color }) => color === colour);
        const product = sibling ? await fetchListed(sibling.code) : firstProduct;
        if (!isCurrent()) return;
        if (product) onLoaded(product);
        setError(product ? '' : I18nService.t('discovery:outOfStock'));
      } catch (error) {
        Logger.info('Loading a colour failed', error);
        if (isCurrent()) setError(I18nService.t('common:genericError'));
      } finally {
        if (isCurrent()) setPendingCode('');
      }
    },
  };
}
