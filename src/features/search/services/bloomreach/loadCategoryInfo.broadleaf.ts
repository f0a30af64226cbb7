import { blHeaders } from '@/api/broadleaf/blHeaders';
import { BLBrowseClient } from '@/api/broadleaf/clients';
import { callNames } from '@/api/callNames';
import { ObjectMapper } from '@/models/ObjectMapper';
import { cachedRequest } from '@/utils/cachedRequest';
import { CategoryInfo } from '../../models/CategoryInfo';

/** Display settings of a category. Listings do without when they can't be loaded. */
export const loadCategoryInfo = cachedRequest(async (category) => {
  const record = await BLBrowseClient.get<object>(
    `api/catalog/categories/${encodeURIComponent(category)}/info`,
    undefined,
    { apiName: callNames.products.getCategoryInfo, headers: blHeaders.priceContext() },
  );
  return ObjectMapper.deserialize(CategoryInfo, record);
});
