import { blHeaders } from '@/api/broadleaf/blHeaders';
import { BLBrowseClient } from '@/api/broadleaf/clients';
import { HybrisApiNames } from '@/api/HybrisApiNames';
import { ObjectMapper } from '@/models/ObjectMapper';
import { Logger } from '@/utils/Logger';
import { CategoryInfo } from '../../models/CategoryInfo';

/** Display settings of a category. Listings do without when they can't be loaded. */
export async function categoryInfo(category: string): Promise<CategoryInfo | undefined> {
  if (!category) return undefined;
  const path = `api/catalog/categories/${encodeURIComponent(category)}/info`;
  try {
    const record = await BLBrowseClient.get<object>(path, undefined, {
      apiName: HybrisApiNames.products.getCategoryInfo,
      headers: blHeaders.priceContext(),
    });
    return ObjectMapper.deserialize(CategoryInfo, record);
  } catch (error) {
    Logger.info(`Nothing is known of the category ${category}`, error);
    return undefined;
  }
}
