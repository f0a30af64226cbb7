import { BLConstants } from '@/api/broadleaf/BLConstants';
import { BLBrowseClient } from '@/api/broadleaf/clients';
import { callNames } from '@/api/callNames';
import { outsideClient } from '@/api/outsideClient';
import { ObjectMapper } from '@/models/ObjectMapper';
import { FlexEvent, FlexProduct } from '../broadleaf/FlexContent';
import { type Json, type ProductRequest, productCall, productCalls } from './productCalls';

const mapAtCommerce = productCall(
  'getFacetMapping',
  'v2/{siteId}/{language}/facets/filter/facet-mapping/{categoryCode}',
);

interface FlexRequest {
  distributorId: string;
  language: string;
}

const flexPath = (...parts: string[]): string => parts.map(encodeURIComponent).join('/');

/** Products at the commerce back end, as far as the Broadleaf services have none of their own. */
export const ProductDetailService = {
  ...productCalls,
  /** The catalogue knows which sizes of one system are which of another; the commerce back end is the way out. */
  getFacetMapping: (request: ProductRequest): Promise<Json> =>
    BLBrowseClient.get<Json>(
      'api/catalog/categories/size-facet-mappings',
      { categoryCode: `(${request.pathParams.categoryCode ?? ''})` },
      { apiName: callNames.products.getFacetMapping },
    ).catch(() => mapAtCommerce(request)),
  getMerchandisableCategories: (): Promise<Json> =>
    BLBrowseClient.get<Json>('api/catalog/categories/merchandisable', undefined, {
      apiName: callNames.products.getMerchandisableCategories,
    }),

  /** Asks whether the maker has written a page about a product, which is known by the maker's number. */
  getFlexProduct: async ({ distributorId, language, mpn }: FlexRequest & { mpn: string }) =>
    ObjectMapper.deserialize(
      FlexProduct,
      await outsideClient(BLConstants.BLFLEXMATCH).get(flexPath(distributorId, language, 'mpn', mpn)),
    ),
  getFlexEvent: async ({ distributorId, language, productId }: FlexRequest & { productId: string }) =>
    ObjectMapper.deserialize(
      FlexEvent,
      await outsideClient(BLConstants.BLFLEXFETCH).get(flexPath(distributorId, language, productId)),
    ),
};
