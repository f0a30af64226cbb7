/*
 * Asks the product search for the first page of electronic gift cards, at most 12, and passes them
 * on as page data.
 */
import { AlgoliaService } from '@/features/search/services/AlgoliaService';
import { usePageData } from '@/store/usePageData';

const PAGE_SIZE = 12;

async function loadGiftCards() {
  const facetFilter = ['itemType:egiftcard'];
  return (await AlgoliaService.getSearchResults({ facetFilter, pageSize: PAGE_SIZE })).products;
}

/** The gift cards of this shop. */
export const useGiftCardsOnSale = () => usePageData(loadGiftCards);
