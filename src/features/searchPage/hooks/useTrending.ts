import type { TrendingSearchPage } from '@/features/content/models/TrendingSearchPage';
import { CmsPageService } from '@/features/content/services/CmsPageService';
import { codesOf } from '@/features/content/services/railProducts';
import { AlgoliaService } from '@/features/search/services/AlgoliaService';
import { useEmployeePrices } from '@/features/session/state/useEmployeePrices';
import type { SearchProduct } from '@/models/SearchProduct';
import { useOptionalData } from '@/store/useOptionalData';

export interface Trending {
  page: TrendingSearchPage;
  /** The most popular products that are available. */
  products: readonly SearchProduct[];
}

const loadProducts = async (codes: string): Promise<readonly SearchProduct[]> => {
  const facetFilters = codes.split(',').map((code) => `objectID:${code}`);
  return (await AlgoliaService.getProductsById({ facetFilters, applyFilters: true })).products;
};

/** Popular searches. The screen does without when they can't be loaded. */
export function useTrending(): Trending | undefined {
  const page = useOptionalData(CmsPageService.getTrendingSearch);
  const codes = page ? codesOf(page.trendingProducts).join() : '';
  const products = useEmployeePrices(useOptionalData(loadProducts, codes) ?? []);
  return page && { page, products };
}
