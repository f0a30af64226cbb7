import { isHybris } from '@/root';
import { CommonActions } from '@/store/CommonActions';
import { StoreProviderService } from '@/store/StoreProviderService';
import { ListNamesForScreens } from '@/utils/AppConstants';
import { type Mover, routeInStack } from './mover';
import { RouteNames } from './RouteNames';

/** The product shown last is forgotten first, or it would show until the new one has come. */
export function forgetProduct(): void {
  StoreProviderService.getStore().dispatch(CommonActions.resetProductState());
}

export interface ConceptProduct {
  code: string;
  name: string;
  presentRouteName?: string;
  navigation: Mover;
  isFssProduct?: boolean;
  productOptions?: unknown;
}

/** Opens a product. The Broadleaf root knows it by its SKU, which is the code where the caller has no other. */
export function navigateToConceptsPDP(product: ConceptProduct, _isCodeSku = false, skuId = ''): void {
  const { code, name, presentRouteName, navigation, isFssProduct, productOptions } = product;
  forgetProduct();
  navigation.push(routeInStack(RouteNames.productDetails, navigation), {
    name,
    routeName: presentRouteName,
    fromScreen: ListNamesForScreens.links,
    ...(isHybris ? { code, isFssProduct } : { skuId: skuId || code, productId: code, productOptions }),
  });
}
