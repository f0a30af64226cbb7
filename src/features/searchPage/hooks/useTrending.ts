import { useEffect, useState } from 'react';
import type { TrendingSearchPage } from '@/features/home/models/TrendingSearchPage';
import { CmsPageService } from '@/features/home/services/CmsPageService';
import { AlgoliaService } from '@/features/search/services/AlgoliaService';
import type { SearchProduct } from '@/models/SearchProduct';
import { Logger } from '@/utils/Logger';

export interface Trending {
  page: TrendingSearchPage;
  /** The most wanted, as far as they can be had. */
  products: readonly SearchProduct[];
}

const productsOf = async ({ trendingProducts }: TrendingSearchPage): Promise<readonly SearchProduct[]> => {
  const codes = (trendingProducts?.productCodes ?? []).map(String);
  if (codes.length === 0) return [];
  const { products } = await AlgoliaService.getModularResults({
    facetFilters: codes.map((code) => `objectID:${code}`),
    applyFilters: true,
  });
  return products;
};

/** What other shoppers look for; the search does without. */
export function useTrending(): Trending | undefined {
  const [trending, setTrending] = useState<Trending>();
  useEffect(() => {
    let isShown = true;
    const show = (next: Trending) => isShown && setTrending(next);
    const missing = (error: unknown) => Logger.info('Nothing is known to be trending', error);
    CmsPageService.getTrendingSearch().then((page) => {
      show({ page, products: [] });
      productsOf(page).then((products) => show({ page, products }), missing);
    }, missing);
    return () => {
      isShown = false;
    };
  }, []);
  return trending;
}
