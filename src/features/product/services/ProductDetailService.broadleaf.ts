import { BLConstants } from '@/api/broadleaf/BLConstants';
import { BLBrowseClient } from '@/api/broadleaf/clients';
import { callNames } from '@/api/callNames';
import { outsideClient } from '@/api/outsideClient';
import { readModel } from '@/models/model';
import { FlexEvent, FlexProduct } from '../broadleaf/FlexContent';
import { fetchSizeMapping, productCalls } from './productCalls';

interface FlexRequest {
  distributorId: string;
  language: string;
}

const flexPath = (...parts: string[]): string => parts.map(encodeURIComponent).join('/');

/** Product calls. Those that the Broadleaf services don't offer go to the commerce back end. */
export const ProductDetailService = {
  ...productCalls,
  /** Maps sizes between size systems. If the catalogue fails, the commerce back end is asked. */
  getSizeMapping: (categoryCode: string): Promise<object> =>
    BLBrowseClient.get<object>(
      'api/catalog/categories/size-facet-mappings',
      { categoryCode: `(${categoryCode})` },
      { apiName: callNames.products.getFacetMapping },
    ).catch(() => fetchSizeMapping(categoryCode)),
  getMerchandisableCategories: (): Promise<object> =>
    BLBrowseClient.get('api/catalog/categories/merchandisable', undefined, {
      apiName: callNames.products.getMerchandisableCategories,
    }),

  /** Finds the manufacturer's page about a product by the manufacturer's part number. */
  getFlexProduct: async ({ distributorId, language, mpn }: FlexRequest & { mpn: string }) =>
    readModel(
      FlexProduct,
      await outsideClient(BLConstants.BLFLEXMATCH).get(flexPath(distributorId, language, 'mpn', mpn)),
    ),
  getFlexPage: async ({ distributorId, language, productId }: FlexRequest & { productId: string }) =>
    readModel(
      FlexEvent,
      await outsideClient(BLConstants.BLFLEXFETCH).get(flexPath(distributorId, language, productId)),
    ),
};
