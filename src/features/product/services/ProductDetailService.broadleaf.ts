import { BLConstants } from '@/api/broadleaf/BLConstants';
import { blHeaders } from '@/api/broadleaf/blHeaders';
import { BLBrowseClient } from '@/api/broadleaf/clients';
import { callNames } from '@/api/callNames';
import { outsideClient } from '@/api/outsideClient';
import { ConfigHelper } from '@/config/ConfigHelper';
import { readModel, readModels } from '@/models/model';
import { FlexEvent, FlexProduct } from '../broadleaf/FlexContent';
import { type StoreFilters, StorePage } from '../models/StoreStock';
import { TierEarning, type TierEarnings } from '../models/TierEarnings';
import { fetchSizeMapping, productCalls } from './productCalls';

/** Path to a manufacturer's text, with the shop's account and language. */
function flexPath(...parts: string[]): string {
  const { distributorId, language } = ConfigHelper.flexMediaConfig;
  return [distributorId, language || ConfigHelper.getLanguage(), ...parts].map(encodeURIComponent).join('/');
}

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

  async getTierEarnings(sku: string): Promise<TierEarnings> {
    const answer = await BLBrowseClient.get<unknown[]>(
      `api/loyalty/products/${encodeURIComponent(sku)}/earnings`,
      undefined,
      {
        apiName: callNames.loyalty.getTierEarningsPdp,
        headers: { ...blHeaders.context(), ...blHeaders.priceContext() },
        expects: 'list',
      },
    );
    const tiers = readModels(TierEarning, answer);
    return { tiers, cardPoints: tiers[0]?.cbccPointsForUser ?? 0 };
  },
  async getStoreStockForProduct(skuCode: string, filters: StoreFilters): Promise<StorePage> {
    const answer = await BLBrowseClient.get(
      'api/stores/stock',
      { skuCode, ...filters, appId: ConfigHelper.getAppId(), fields: 'DEFAULT' },
      {
        apiName: callNames.products.getStoreStockForProduct,
        headers: { ...blHeaders.context(), ...blHeaders.priceContext() },
      },
    );
    return readModel(StorePage, answer);
  },

  /** Finds the manufacturer's page about a product by the manufacturer's part number. */
  getFlexProduct: async (mpn: string) =>
    readModel(FlexProduct, await outsideClient(BLConstants.BLFLEXMATCH).get(flexPath('mpn', mpn))),
  getFlexPage: async (productId: string) =>
    readModel(FlexEvent, await outsideClient(BLConstants.BLFLEXFETCH).get(flexPath(productId))),
};
