/*
 * Loads a category's display settings from the Broadleaf catalogue by its code and maps the record
 * to CategoryInfo.
 */
import { BLBrowseClient } from '@/api/broadleaf/BLBrowseClient';
import { blHeaders } from '@/api/broadleaf/blHeaders';
import { HybrisApiNames } from '@/api/HybrisApiNames';
import { ObjectMapper } from '@/models/ObjectMapper';
import { askedOnce } from '@/utils/askedOnce';
import { CategoryInfo } from '../../models/CategoryInfo';

/** Display settings of a category. Listings do without when they can't be loaded. */
export const categoryInfo = askedOnce(async (category) => {
  // The code is encoded because it forms one segment of the path: "a/b" must go out as "a%2Fb".
  const record = await BLBrowseClient.instance.get<object>(
    `api/catalog/categories/${encodeURIComponent(category)}/info`,
    undefined,
    { apiName: HybrisApiNames.products.getCategoryInfo, headers: blHeaders.priceContext() },
  );
  return ObjectMapper.deserialize(CategoryInfo, record);
});
