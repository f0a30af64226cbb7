import { useState } from 'react';
import { AlgoliaService } from '@/features/search/services/AlgoliaService';
import { I18nService } from '@/i18n/I18nService';
import type { SearchProduct } from '@/models/SearchProduct';
import { Logger } from '@/utils/Logger';
import { latestOnly } from '@/utils/latestOnly';
import { numberOf } from './useSheetProduct';

/**
 * Loads another colour of a listed product, or another product in its place. Of several presses the last one counts.
 */
export function useOtherListed(say: (error: string) => void) {
  const [begin] = useState(latestOnly);
  const [underWay, setUnderWay] = useState('');
  return {
    /** The pressed colour is marked at once, so that another press can replace it. */
    underWay,
    async load(code: string, take: (found: SearchProduct) => void): Promise<void> {
      const isCurrent = begin();
      setUnderWay(code);
      try {
        const facetFilters = [`objectID:${numberOf(code)}`];
        const { products } = await AlgoliaService.getModularResults({ facetFilters });
        if (!isCurrent()) return;
        if (products[0]) take(products[0]);
        say(products[0] ? '' : I18nService.t('discovery:outOfStock'));
      } catch (error) {
        Logger.info('A colour did not come', error);
        if (isCurrent()) say(I18nService.t('common:genericError'));
      } finally {
        if (isCurrent()) setUnderWay('');
      }
    },
  };
}
