import { useEffect, useRef } from 'react';
import { useDispatch, useStore } from 'react-redux';
import type { RootState } from '@/app/store/createStore';
import { useLatest } from '@/components/base/useLatest';
import { ProductActions } from '@/features/product/state/ProductActions';
import { ProductSelector } from '@/features/product/state/ProductSelector';
import { type AppNavigation, useParams } from '@/navigation/useAppNavigation';
import { isHybris } from '@/root';
import type { RowProduct } from '../components/ProductRow';
import type { ListOrigin, ProductParams } from '../ProductParams';
import { isOnTop, replaceInStacks, stepBack } from './productStack';
import { storeLastProduct } from './storeLastProduct';

/** Route parameters that name a product in each root. */
const paramsOf = (product: string) =>
  isHybris ? { code: product } : { skuId: product, objectId: product, productId: product };

/**
 * The products that were opened from one another, to which each opened page adds its own. Leads on to further products,
 * and back to where the first one was opened. `chosenProduct` is the article to show on the way back.
 */
export function useProductHistory(
  navigation: AppNavigation,
  shownProduct: string,
  chosenProduct = shownProduct,
) {
  const dispatch = useDispatch();
  const store = useStore<RootState>();
  const params = useParams<'productDetails'>();
  const { shouldCustomizeStack = !isHybris, replacesProduct = false } = params;
  const stacks = () => ProductSelector.getOpenedProductStacks(store.getState());
  const common = { fromScreen: 'ProductDetails' };
  const latest = useLatest(chosenProduct);

  // A product opened from elsewhere starts a new list, whatever lists other tabs have left.
  const firstProduct = useRef(replacesProduct ? '' : shownProduct);
  useEffect(() => {
    if (firstProduct.current === '') return;
    dispatch(ProductActions.startStack(firstProduct.current));
    storeLastProduct(ProductSelector.getOpenedProductStacks(store.getState()), firstProduct.current);
  }, [dispatch, store]);

  /** Replaces this product's page. */
  const replace = (product: string, extraParams: ProductParams = {}) =>
    navigation.replace('productDetails', {
      ...common,
      ...paramsOf(product),
      shouldCustomizeStack: true,
      replacesProduct: true,
      ...extraParams,
    });

  const openProduct = (next: string, extraParams: ProductParams = {}): void => {
    if (!next || next === shownProduct) return;
    if (!shouldCustomizeStack) {
      navigation.push('productDetails', { ...common, ...paramsOf(next), ...extraParams });
      return;
    }
    if (!isOnTop(stacks(), shownProduct)) dispatch(ProductActions.startStack(shownProduct));
    dispatch(ProductActions.setStacks(replaceInStacks(stacks(), shownProduct, latest.current)));
    dispatch(ProductActions.addToNewestStack(next));
    storeLastProduct(stacks(), next);
    replace(next, extraParams);
  };

  return {
    openProduct,
    /** Opens a product with the facts of its tile, which show at once. */
    openTile(
      { code, name, picture, price, wasPrice }: RowProduct,
      pageInfoGa4?: ListOrigin,
      extraParams?: ProductParams,
    ): void {
      openProduct(code, {
        name,
        preFetchImage: picture,
        listed: { price, wasPrice },
        pageInfoGa4,
        ...extraParams,
      });
    },

    /** Shows another product in place of this one, which going back then skips. */
    exchangeProduct(next: string, extraParams: ProductParams = {}): void {
      if (!next) return;
      dispatch(ProductActions.setStacks(replaceInStacks(stacks(), shownProduct, next)));
      replace(next, { ...extraParams, shouldCustomizeStack });
    },

    goBack(): void {
      const { stacks: remainingStacks, previous } = stepBack(stacks(), shownProduct);
      dispatch(ProductActions.setStacks(remainingStacks));
      if (previous) {
        storeLastProduct(remainingStacks, previous);
        replace(previous);
      } else navigation.goBack();
    },
  };
}

export type ProductHistory = ReturnType<typeof useProductHistory>;
