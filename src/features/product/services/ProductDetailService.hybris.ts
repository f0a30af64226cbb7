import { ProductDetail } from '@/models/ProductDetail';
import { ModularProducts } from '../models/ModularProducts';
import { PricePromotion } from '../models/PricePromotion';
import { RecentlyViewed } from '../models/RecentlyViewed';
import { SameDayDeliveryModel } from '../models/SameDayDeliveryModel';
import { SizeGuide } from '../models/SizeGuide';
import { StoreStockDetails } from '../models/StoreStock';
import { modelCall, productCall, productCalls } from './productCalls';

const SITE = '{siteId}/{language}';
const PRODUCTS = `v2/${SITE}/products`;
const PRODUCT = `${PRODUCTS}/{productId}`;

/** Products at the commerce back end. */
export const ProductDetailService = {
  ...productCalls,
  getProduct: modelCall(ProductDetail, 'getProduct', PRODUCT, 'get', ['code']),
  // These two answers stay undecoded, because only together they make a product.
  getStaticProduct: productCall('getStaticProduct', `cache/v3/${SITE}/products/{productId}`),
  getProductDynamic: productCall('getProductDynamic', `v3/${SITE}/products/{productId}`),
  getVariantDetails: modelCall(ProductDetail, 'getVariantDetails', `${PRODUCT}/variantDetail`, 'get', [
    'code',
  ]),
  getPricePromotionData: modelCall(PricePromotion, 'getPricePromotionData', `${PRODUCT}/pricePromotionData`),
  getModularProducts: modelCall(ModularProducts, 'getModularProducts', `v3/${SITE}/products/{productId}`),
  getSizeGuide: modelCall(SizeGuide, 'getSizeGuide', `${PRODUCTS}/sizeGuide/{sizeGuideCode}`),
  getRecentlyViewedProducts: modelCall(
    RecentlyViewed,
    'getRecentlyViewedProductsV3',
    `v3/${SITE}/products/recentlyViewedProducts`,
  ),
  getSizeMapping: productCall('getFacetMapping', `v2/${SITE}/facets/filter/facet-mapping/{categoryCode}`),

  // Stock and delivery
  getSameDayDeliveryMessage: modelCall(
    SameDayDeliveryModel,
    'getSameDayDeliveryMessage',
    // The back end knows this address with its empty part only.
    `${PRODUCTS}//{productId}/samedayDeliveryMessage`,
  ),
  getDeliveryEstimate: productCall('getDeliveryEstimate', `v3/${SITE}/deliveryEstimate`),
  getStoreStockForProduct: modelCall(
    StoreStockDetails,
    'getStoreStockForProduct',
    `v3/${SITE}/product/store-stock`,
  ),
};
