import type { Expected } from '@/api/ApiClient';
import { CommerceClient } from '@/api/CommerceClient';
import { ANONYMOUS, CommonService } from '@/api/CommonService';
import { callNames } from '@/api/callNames';
import { ConfigHelper } from '@/config/ConfigHelper';
import { RecommendationsService } from '@/features/experiments/services/RecommendationsService';
import { type ModelClass, readModel } from '@/models/model';
import { ProductDetail } from '@/models/ProductDetail';
import { readParts } from '../hybris/productParts';
import { ModularProducts } from '../models/ModularProducts';
import { PricePromotion } from '../models/PricePromotion';
import { RecentlyViewed } from '../models/RecentlyViewed';
import { SameDayDeliveryModel } from '../models/SameDayDeliveryModel';
import { SizeGuide } from '../models/SizeGuide';
import { type StoreFilters, StorePage } from '../models/StoreStock';
import { TierEarnings } from '../models/TierEarnings';
import { fetchSizeMapping, productCalls, productPath } from './productCalls';

/** Identifies the shopper; guests by the recommendation engine's id of this phone. */
async function shopperIdParams(): Promise<{ userId?: string; deviceId?: string }> {
  const { userId } = await CommonService.getUserBasePathParams();
  return userId === ANONYMOUS ? { deviceId: await RecommendationsService.engine.getUserId() } : { userId };
}

const { sitePath } = CommonService;
const ALL_FIELDS = { fields: 'FULL' };

const get = (
  name: keyof typeof callNames.products,
  path: string,
  params: object = ALL_FIELDS,
  expects?: Expected,
): Promise<Record<string, unknown>> =>
  CommerceClient.get(path, params, { apiName: callNames.products[name], expects });

/** The groups of fields that a call asks for. */
const optionsOf = (...options: (string | false)[]) => ({
  options: options.filter(Boolean).join(',') || undefined,
});

const read = async <M extends object>(type: ModelClass<M>, ...call: Parameters<typeof get>): Promise<M> =>
  readModel(type, await get(...call));

/** Products at the commerce back end. */
export const ProductDetailService = {
  ...productCalls,
  async getProduct(code: string): Promise<ProductDetail> {
    const { extendedProdRef } = ConfigHelper.getPdpOptionsForApiParams();
    const options = optionsOf(ConfigHelper.isAddOptionKeyValueInProductApi() && extendedProdRef);
    const params = { ...ALL_FIELDS, ...(await shopperIdParams()), ...options };
    return readParts(await get('getProduct', productPath(code), params, ['code']));
  },
  // These two answers stay undecoded, because only together they make a product.
  getStaticProduct(code: string, hasGroupedBenefits = false) {
    const { staticFull, extendedProdRef, qrtGrouppedClass } = ConfigHelper.getPdpOptionsForApiParams();
    const options = optionsOf(staticFull, extendedProdRef, hasGroupedBenefits && qrtGrouppedClass);
    return get('getStaticProduct', `cache/${productPath(code, '', 'v3')}`, { ...ALL_FIELDS, ...options });
  },
  async getProductDynamic(code: string) {
    const options = optionsOf(ConfigHelper.getPdpOptionsForApiParams().dynamicFull);
    const params = { ...ALL_FIELDS, ...(await shopperIdParams()), ...options };
    return get('getProductDynamic', productPath(code, '', 'v3'), params);
  },
  getVariantDetails: (code: string) =>
    read(ProductDetail, 'getVariantDetails', productPath(code, '/variantDetail'), undefined, ['code']),
  getPricePromotionData: (code: string) =>
    read(PricePromotion, 'getPricePromotionData', productPath(code, '/pricePromotionData')),
  getModularProducts: (code: string) =>
    read(ModularProducts, 'getModularProducts', productPath(code, '', 'v3'), {
      ...ALL_FIELDS,
      isBasicReq: false,
      options: 'PRODUCT_REFERENCES',
    }),
  getSizeGuide: (code: string) =>
    read(SizeGuide, 'getSizeGuide', sitePath(`products/sizeGuide/${encodeURIComponent(code)}`)),
  /** A guest is known by the id that the recommendation engine gave this phone. */
  async getRecentlyViewedProducts(): Promise<RecentlyViewed> {
    const { userId, deviceId } = await shopperIdParams();
    return read(
      RecentlyViewed,
      'getRecentlyViewedProductsV3',
      sitePath('products/recentlyViewedProducts', 'v3'),
      { fields: 'DEFAULT', userId: userId ?? deviceId },
    );
  },
  getSizeMapping: fetchSizeMapping,
  getTierEarnings: async (code: string): Promise<TierEarnings> =>
    readModel(
      TierEarnings,
      await CommerceClient.get(productPath(code, '/ovantiEarnings', 'v3'), undefined, {
        apiName: callNames.loyalty.getTierEarningsPdp,
      }),
    ),

  // Stock and delivery
  getSameDayDeliveryMessage: (code: string) =>
    read(
      SameDayDeliveryModel,
      'getSameDayDeliveryMessage',
      // The back end knows this address with its empty part only.
      sitePath(`products//${encodeURIComponent(code)}/samedayDeliveryMessage`),
    ),
  getDeliveryEstimate: (areaCode: string, productCode: string) =>
    get('getDeliveryEstimate', sitePath('deliveryEstimate', 'v3'), {
      fields: 'DEFAULT',
      areaCode,
      productCode,
    }),
  getStoreStockForProduct: (productCode: string, filters: StoreFilters) =>
    read(StorePage, 'getStoreStockForProduct', sitePath('product/store-stock', 'v3'), {
      productCode,
      ...filters,
      fields: 'DEFAULT',
    }),
};
