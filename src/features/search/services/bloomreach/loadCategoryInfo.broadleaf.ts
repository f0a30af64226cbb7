import { blHeaders } from '@/api/broadleaf/blHeaders';
import { BLBrowseClient } from '@/api/broadleaf/clients';
import { callNames } from '@/api/callNames';
import { cachedRequest } from '@/utils/cachedRequest';
import type { CategoryInfo } from './BloomreachAnswer';

/** Display settings of a category. Listings do without when they can't be loaded. */
export const loadCategoryInfo = cachedRequest((category) =>
  BLBrowseClient.get<CategoryInfo>(`api/catalog/categories/${encodeURIComponent(category)}/info`, undefined, {
    apiName: callNames.products.getCategoryInfo,
    headers: blHeaders.priceContext(),
  }),
);
