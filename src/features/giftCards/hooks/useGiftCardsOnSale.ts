import { useCallback, useEffect, useState } from 'react';
import { AlgoliaService } from '@/features/search/services/AlgoliaService';
import type { SearchProduct } from '@/models/SearchProduct';
import { messageOf } from '@/store/request';

const PAGE_SIZE = 12;

/** The gift cards of this shop. */
export function useGiftCardsOnSale() {
  const [products, setProducts] = useState<readonly SearchProduct[]>();
  const [error, setError] = useState('');
  const load = useCallback(async () => {
    setError('');
    try {
      const response = await AlgoliaService.getSearchResults({
        facetFilter: ['itemType:egiftcard'],
        pageSize: PAGE_SIZE,
      });
      setProducts(response.products);
    } catch (failure) {
      setError(messageOf(failure));
    }
  }, []);
  useEffect(() => {
    load();
  }, [load]);
  return { products, error, load };
}
