import type { TrendingSearchPage } from '@/features/content/models/TrendingSearchPage';
import { CmsPageService } from '@/features/content/services/CmsPageService';
import { codesOf, loadProducts } from '@/features/content/services/railProducts';
import { useEmployeePrices } from '@/features/session/state/useEmployeePrices';
import type { SearchProduct } from '@/models/SearchProduct';
import { useOptionalData } from '@/store/useOptionalData';

export interface Trending {
  page: TrendingSearchPage;
  /** The most popular products that are available. */
  products: readonly SearchProduct[];
}

/** Popular searches. The screen does without when they can't be loaded. */
export function useTrending(): Trending | undefined {
  const page = useOptionalData(CmsPageService.getTrendingSearch);
  const codes = page ? codesOf(page.trendingProducts).join() : '';
  const products = useOptionalData((ids) => loadProducts(ids.split(','), true), codes);
  const pricedProducts = useEmployeePrices(products ?? []);
  return page && { page, products: pricedProducts };
}
