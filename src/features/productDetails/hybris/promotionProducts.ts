import { AlgoliaService } from '@/features/search/services/AlgoliaService';
import type { PotentialPromotion } from '@/models/PotentialPromotion';
import type { ProductDetail } from '@/models/ProductDetail';
import { getSearchParameters } from '@/navigation/links/searchCriteria';
import type { RowProduct } from '../components/ProductRow';

/** The kind of an offer that is about buying further products with this one. */
const CROSS_SELLING = 'crossSelling';

const FEW = 6;

export const isCrossSelling = ({ promotionType, browseUrl }: PotentialPromotion): boolean =>
  promotionType === CROSS_SELLING && browseUrl !== '';

/** The offer whose products are shown after this article went into the basket. */
export const crossSellingOf = (
  { isPreCheckOutViewRequired }: ProductDetail,
  { potentialPromotions }: ProductDetail,
): PotentialPromotion | undefined =>
  isPreCheckOutViewRequired ? potentialPromotions.find(isCrossSelling) : undefined;

/** A few products of an offer that can be bought now. */
export async function productsOfPromotion({ browseUrl }: PotentialPromotion): Promise<RowProduct[]> {
  const [facet] = getSearchParameters(browseUrl).facets;
  const { products } = await AlgoliaService.getSearchResults({
    query: '*',
    page: 0,
    pageSize: FEW,
    facets: [],
    queryFcc: false,
    facetFilter: ['inStock:1', 'approvalStatus:1', ...(facet ? [`${facet.key}:${facet.value}`] : [])],
  });
  return products.map((product) => ({
    code: product.id,
    name: product.name,
    picture: product.imagePortrait || product.imageSquare,
    price: product.price,
    wasPrice: product.wasPrice,
  }));
}
