import { useState } from 'react';
import { AlgoliaService } from '@/features/search/services/AlgoliaService';
import { I18nService } from '@/i18n/I18nService';
import type { SearchProduct } from '@/models/SearchProduct';
import { Logger } from '@/utils/Logger';
import { latestOnly } from '@/utils/latestOnly';
import { numberOf } from './useSheetProduct';

async function find(code: string): Promise<SearchProduct | undefined> {
  const facetFilters = [`objectID:${numberOf(code)}`];
  return (await AlgoliaService.getModularResults({ facetFilters })).products[0];
}

/**
 * Loads another colour of a listed product, or another product in its place. Of several presses the last one counts.
 */
export function useOtherListed(say: (error: string) => void) {
  const [begin] = useState(latestOnly);
  const [pendingCode, setPendingCode] = useState('');
  return {
    /** The pressed colour is marked at once, so that another press can replace it. */
    pendingCode,
    /** With `colour`, the product is loaded in that colour if it has it. */
    async load(code: string, take: (found: SearchProduct) => void, colour = ''): Promise<void> {
      const isCurrent = begin();
      setPendingCode(code);
      try {
        const first = await find(code);
        const isRight = !colour || first?.color === colour;
        const inColour = isRight ? undefined : first?.siblings.find(({ color }) => color === colour);
        const found = inColour ? await find(inColour.code) : first;
        if (!isCurrent()) return;
        if (found) take(found);
        say(found ? '' : I18nService.t('discovery:outOfStock'));
      } catch (error) {
        Logger.info('Loading a colour failed', error);
        if (isCurrent()) say(I18nService.t('common:genericError'));
      } finally {
        if (isCurrent()) setPendingCode('');
      }
    },
  };
}
