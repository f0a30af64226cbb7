import { useDispatch, useStore } from 'react-redux';
import type { RootState } from '@/app/store/createStore';
import { ConfigHelper } from '@/config/ConfigHelper';
import type { Entries } from '@/features/cart/models/Entries';
import { ProductActions } from '@/features/product/state/ProductActions';
import { ProductSelector } from '@/features/product/state/ProductSelector';
import { routeInStack } from '@/navigation/mover';
import { RouteNames } from '@/navigation/RouteNames';
import type { AppNavigation } from '@/navigation/useAppNavigation';
import { isHybris } from '@/root';
import { GACustomDimensionKey, ListNamesForScreens } from '@/utils/AppConstants';
import { ForwardStackUtil } from '@/utils/ForwardStackUtil';
import { basketEvents } from '../basketEvents';
import { isSoldOut } from '../lineFacts';

const origin = { listId: '', listName: 'cart', listType: GACustomDimensionKey.cartPage };

/** Opens the page of an article in the basket. What is sold out has none that would help. */
export function useOpenProduct(navigation: AppNavigation) {
  const dispatch = useDispatch();
  const store = useStore<RootState>();

  return async (line: Entries): Promise<void> => {
    basketEvents.productPressed(line);
    if (isSoldOut(line)) return;
    const { productCode: code, sku, productId, productName: name } = line;
    const entry = isHybris ? code : { skuId: sku };
    dispatch(ProductActions.addStack(entry));
    await ForwardStackUtil.updateLocalLastProductStack(
      ProductSelector.getForwardStack(store.getState()),
      entry,
    );
    navigation.push(routeInStack(RouteNames.productDetails, navigation), {
      name,
      ...(isHybris ? { code } : { skuId: sku, objectId: sku, code: productId, productId }),
      stackName: ListNamesForScreens.basket,
      fromScreen: isHybris ? ListNamesForScreens.links : ListNamesForScreens.basket,
      shouldCustomizeStack: ConfigHelper.shouldCustomizeStack(),
      pageInfoGa4: origin,
    });
  };
}
