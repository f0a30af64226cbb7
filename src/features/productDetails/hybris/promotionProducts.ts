import { AlgoliaService } from '@/features/search/services/AlgoliaService';
import { searchPromotionUrl } from '@/features/search/services/searchPromotionUrl';
import { FilterKeys } from '@/models/FilterKeys';
import type { PotentialPromotion } from '@/models/PotentialPromotion';
import type { ProductDetail } from '@/models/ProductDetail';
import type { SearchProduct } from '@/models/SearchProduct';
import { tileFacts } from '@/models/tileFacts';
import { getSearchParameters } from '@/navigation/links/searchCriteria';
import { Logger } from '@/utils/Logger';
import type { RowProduct } from '../components/ProductRow';

/** The kind of an offer that is about buying further products with this one. */
const CROSS_SELLING = 'crossSelling';

/** The kind of an offer that the article does not have yet. */
const POSSIBLE = 'POTENTIAL_PRODUCT_PROMOTION';

/** As many as the product's page shows. */
const SHOWN_PRODUCTS = 6;

export const isCrossSelling = ({ promotionType, browseUrl }: PotentialPromotion): boolean =>
  promotionType === CROSS_SELLING && browseUrl !== '';

export const isPossible = (offer: PotentialPromotion): boolean =>
  offer.promotionType === POSSIBLE || isCrossSelling(offer);

/** The offer to show after this article was added. */
export const crossSellingOf = (
  { isPreCheckOutViewRequired }: ProductDetail,
  { potentialPromotions }: ProductDetail,
): PotentialPromotion | undefined =>
  isPreCheckOutViewRequired ? potentialPromotions.find(isCrossSelling) : undefined;

/** The product in the search's form, so that it can be added from the row. */
export interface OfferedProduct extends RowProduct {
  listed: SearchProduct;
}

/** An offer and a few of the products that belong to it. */
export interface PromotionRow {
  title: string;
  description: string;
  percentageDiscount: number;
  products: OfferedProduct[];
  /** Address of the offer's listing. */
  browseUrl: string;
}

/** The first products of an offer, also sold-out ones unless a filter excludes them; none if its page is no listing. */
export async function fetchProductsAt(
  address: string,
  pageSize: number,
  ...filters: string[]
): Promise<SearchProduct[]> {
  const { categoryId, facets } = getSearchParameters(address);
  const category = categoryId ? { key: FilterKeys.AllCategories, value: categoryId } : undefined;
  const facet = facets.find(({ key }) => key !== FilterKeys.Sort) ?? category;
  if (!facet) return [];
  const facetFilter = [...filters, 'approvalStatus:1', `${facet.key}:${facet.value}`];
  return (await AlgoliaService.getSearchResults({ query: '*', pageSize, facetFilter })).products;
}

/** An offer with a few of its products that are in stock; nothing if there are none, or loading fails. */
export async function loadPromotionRow(
  promotion: PotentialPromotion,
  count = SHOWN_PRODUCTS,
): Promise<PromotionRow | undefined> {
  const { title, description, percentageDiscount } = promotion;
  const browseUrl = promotion.browseUrl || searchPromotionUrl(title);
  try {
    const listedProducts = await fetchProductsAt(browseUrl, count, 'inStock:1');
    const products = listedProducts.map((listed) => ({ ...tileFacts(listed), listed }));
    return products.length > 0 ? { title, description, percentageDiscount, products, browseUrl } : undefined;
  } catch (error) {
    Logger.warn('Loading the products of an offer failed', error);
    return undefined;
  }
}
