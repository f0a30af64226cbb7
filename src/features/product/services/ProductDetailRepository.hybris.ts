import { RecentlyViewed } from '../models/RecentlyViewed';
import { StoreStockDetails } from '../models/StoreStock';
import { productCall, productCalls, readCall } from './productCalls';

/** Products at the commerce back end. */
export const ProductDetailRepository = {
  ...productCalls,
  getRecentlyViewedProductsV3: readCall(
    RecentlyViewed,
    'getRecentlyViewedProductsV3',
    'v3/{siteId}/{language}/products/recentlyViewedProducts',
  ),
  getFacetMapping: productCall(
    'getFacetMapping',
    'v2/{siteId}/{language}/facets/filter/facet-mapping/{categoryCode}',
  ),

  // Stock and delivery
  getDeliveryEstimate: productCall('getDeliveryEstimate', 'v3/{siteId}/{language}/deliveryEstimate'),
  getStoreStockForProduct: readCall(
    StoreStockDetails,
    'getStoreStockForProduct',
    'v3/{siteId}/{language}/product/store-stock',
  ),
};
