import { useEffect, useRef } from 'react';
import { useDispatch, useStore } from 'react-redux';
import type { RootState } from '@/app/store/createStore';
import { useLatest } from '@/components/base/useLatest';
import { ProductActions, type StackEntry } from '@/features/product/state/ProductActions';
import { ProductSelector } from '@/features/product/state/ProductSelector';
import { type AppNavigation, useParams } from '@/navigation/useAppNavigation';
import { isHybris } from '@/root';
import type { RowProduct } from '../components/ProductRow';
import type { ListOrigin, ProductParams } from '../ProductParams';
import { isOnTop, productOf, replaceInStacks, stepBack } from './productStack';
import { storeLastProduct } from './storeLastProduct';

/** Route parameters that name a product in each root. */
const paramsOf = (entry: StackEntry) => {
  const product = productOf(entry);
  return isHybris ? { code: product } : { skuId: product, objectId: product, productId: product };
};

/**
 * The products that were opened from one another, to which each opened page adds its own. Leads on to further products,
 * and back to where the first one was opened. `chosenEntry` is the article to show on the way back.
 */
export function useProductHistory(
  navigation: AppNavigation,
  shownEntry: StackEntry,
  chosenEntry = shownEntry,
) {
  const dispatch = useDispatch();
  const store = useStore<RootState>();
  const params = useParams<ProductParams>();
  const { shouldCustomizeStack = !isHybris, replacesProduct = false } = params;
  const stacks = () => ProductSelector.getOpenedProductStacks(store.getState());
  const common = { fromScreen: 'ProductDetails' };
  const latest = useLatest(chosenEntry);

  // A product opened from elsewhere starts a new list, whatever lists other tabs have left.
  const firstEntry = useRef(replacesProduct ? '' : shownEntry);
  useEffect(() => {
    if (productOf(firstEntry.current) === '') return;
    dispatch(ProductActions.startStack(firstEntry.current));
    storeLastProduct(ProductSelector.getOpenedProductStacks(store.getState()), firstEntry.current);
  }, [dispatch, store]);

  /** Replaces this product's page. */
  const replace = (entry: StackEntry, extraParams: object = {}) =>
    navigation.replace('productDetails', {
      ...common,
      ...paramsOf(entry),
      shouldCustomizeStack: true,
      replacesProduct: true,
      ...extraParams,
    });

  const openProduct = (next: StackEntry, extraParams: object = {}): void => {
    if (productOf(next) === '' || productOf(next) === productOf(shownEntry)) return;
    if (!shouldCustomizeStack) {
      navigation.push('productDetails', { ...common, ...paramsOf(next), ...extraParams });
      return;
    }
    if (!isOnTop(stacks(), productOf(shownEntry))) dispatch(ProductActions.startStack(shownEntry));
    dispatch(ProductActions.setStacks(replaceInStacks(stacks(), productOf(shownEntry), latest.current)));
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
      extraParams?: object,
    ): void {
      const entry = isHybris ? code : { skuId: code };
      openProduct(entry, {
        name,
        preFetchImage: picture,
        listed: { price, wasPrice },
        pageInfoGa4,
        ...extraParams,
      });
    },

    /** Shows another product in place of this one, which going back then skips. */
    exchangeProduct(next: StackEntry, extraParams: object = {}): void {
      if (productOf(next) === '') return;
      dispatch(ProductActions.setStacks(replaceInStacks(stacks(), productOf(shownEntry), next)));
      replace(next, { ...extraParams, shouldCustomizeStack });
    },

    goBack(): void {
      const { stacks: remainingStacks, previous } = stepBack(stacks(), productOf(shownEntry));
      dispatch(ProductActions.setStacks(remainingStacks));
      if (previous) {
        storeLastProduct(remainingStacks, previous);
        replace(previous);
      } else navigation.goBack();
    },
  };
}

export type ProductHistory = ReturnType<typeof useProductHistory>;
