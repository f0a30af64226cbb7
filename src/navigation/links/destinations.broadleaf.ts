import { ConfigHelper } from '@/config/ConfigHelper';
import { getProductOptionsFromUrl } from './productLinks';
import { type Destination, type Destinations, sharedDestinations } from './sharedDestinations';

function toProduct(url: string): Destination | undefined {
  const options = getProductOptionsFromUrl(url);
  if (!options) return undefined;
  return {
    route: 'productDetails',
    params: ConfigHelper.isConceptVoltari()
      ? { productId: options, urlProductOption: options }
      : { skuId: options, objectId: options },
    isProduct: true,
  };
}

export const destinations: Destinations = {
  ...sharedDestinations,
  product: toProduct,
  seoProduct: toProduct,
  offers: () => ({ route: 'offers' }),
  sharedList: () => ({ route: 'myLists' }),
};

/** No check is needed: a closed shop shows its own screens, from which no link can open a page. */
export const isShopClosed = (): boolean => false;
