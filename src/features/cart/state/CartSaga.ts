import { call, fork, put, takeEvery, takeLatest } from 'redux-saga/effects';
import type { ApiClientError } from '@/api/ApiClientError';
import { HybrisUtils } from '@/api/HybrisUtils';
import { PerformanceReportingHelper } from '@/features/analytics/performance/PerformanceReportingHelper';
import { AnalyticsActions } from '@/features/analytics/state/AnalyticsActions';
import { isHybris } from '@/root';
import { messageOf, request } from '@/store/request';
import { Logger } from '@/utils/Logger';
import type { Cart } from '../models/Cart';
import { type BuyNowAnswer, BuyNowRepository } from '../services/BuyNowRepository';
import { CartGateway } from '../services/CartGateway';
import { CartActions } from './CartActions';
import { CartActionTypes as Types } from './CartActionTypes';
import type {
  AddProductsToCart,
  AddToCart,
  BuyNow,
  CartIds,
  CreateCart,
  RemoveEntries,
} from './CartRequests';
import { followAdd, followCart } from './cartFollowUps';
import { collapseRetailMediaAds } from './collapseRetailMediaAds';
import { latestRead } from './latestRead';
import { ownWorkers } from './ownWorkers';
import { pressOnce } from './pressOnce';

type Steps<Result = void> = Generator<unknown, Result, never>;

const detailsOf = (error: unknown): unknown => (error as Partial<ApiClientError>).details;

/** A failed call, for those who watch over the back end. */
const report = (error: unknown) => {
  const { apiError } = (error ?? {}) as Partial<ApiClientError>;
  return AnalyticsActions.trackAPIErrors({
    apiError,
    apiClientError: { message: messageOf(error) },
    force: true,
  });
};

/** Finds or makes the basket of whoever shops now. After a sign-in the guest's goes into it. */
const openCart = request<CreateCart | undefined, Cart>({
  name: 'Opening the cart',
  call: (payload) => CartGateway.open(payload),
  failure: CartActions.createCartFailure,
  answer: (cart) => ({ message: 'success', cart }),
});

const mergeCart = request<CreateCart | undefined, Cart>({
  name: 'Merging the carts',
  call: (payload) => CartGateway.open(payload),
  success: () => CartActions.mergeCartSuccess(),
  failure: CartActions.mergeCartFailure,
  answer: (cart) => ({ message: 'success', cart }),
});

const deleteCart = request<CartIds>({ name: 'Deleting the cart', call: (ids) => CartGateway.close(ids) });

type AddOutcome = { success: true } | { success: false; details: unknown };

function* reportFailedAdd(error: unknown): Steps {
  if (isHybris) yield put(report(error));
  yield put(CartActions.createCartFailure(messageOf(error)));
  yield fork(function* () {
    const model: object = yield call(PerformanceReportingHelper.getCartAPIErrorModel, error, 'addToCart');
    yield put(AnalyticsActions.trackInternalAPIError(model));
  });
}

function* add(added: AddToCart): Steps<AddOutcome> {
  try {
    yield call(CartGateway.add, added);
  } catch (error) {
    Logger.warn('Nothing was added to the cart', messageOf(error));
    yield* reportFailedAdd(error);
    return { success: false, details: detailsOf(error) };
  }
  yield put(CartActions.addToCartSuccess());
  yield* followAdd(added);
  return { success: true };
}

const addToCart = pressOnce<AddToCart, AddOutcome>(
  ({ code, quantity }) => `${code}/${quantity}`,
  add,
  ({ callback }, outcome) => {
    if (outcome.success) callback?.({ success: true });
    else callback?.({ success: false }, outcome.details);
  },
);

function* addMany(added: AddProductsToCart): Steps<{ error?: unknown }> {
  const { cartId, guid, triggerCartCall = true } = added;
  try {
    yield call(CartGateway.addMany, added);
  } catch (error) {
    if (isHybris) yield put(report(error));
    yield put(CartActions.createCartFailure(messageOf(error)));
    return { error };
  }
  yield put(CartActions.addProductsToCartSuccess());
  if (isHybris) yield put(collapseRetailMediaAds());
  if (isHybris && triggerCartCall) yield put(CartActions.getCart({ cartId, guid, fields: 'BASIC' }));
  return {};
}

const addProducts = pressOnce<AddProductsToCart, { error?: unknown }>(
  ({ productsData }) => JSON.stringify(productsData),
  addMany,
  ({ callback }, { error }) => (error ? callback?.(error) : callback?.()),
);

const removeEntries = request<RemoveEntries>({
  name: 'Removing what is sold out',
  call: ({ entryNumbers }) => CartGateway.removeByNumber(entryNumbers),
  answer: () => ({ message: 'success' }),
});

const buyNow = request<BuyNow, BuyNowAnswer>({
  name: 'Buying now',
  call: ({ code, quantity }) => BuyNowRepository.buyNow(code, quantity),
  success: CartActions.buyNowSuccess,
  failure: CartActions.buyNowFailure,
  answer: () => ({ message: 'success' }),
  *afterwards({ qrtBillingPageData }) {
    const { entries, appliedProductPromotions = [] } = qrtBillingPageData?.cart ?? {};
    if (!entries) return;
    const promotions = appliedProductPromotions.flatMap(({ promotion }) => promotion ?? []);
    yield put(
      AnalyticsActions.trackCheckoutFlow({
        step: 1,
        entries,
        isFromBasket: false,
        ...(isHybris && {
          promotion_id: promotions.map(({ code }) => code),
          promotion_name: promotions.map(({ title }) => title),
        }),
      }),
    );
  },
});

/** Requests without fields ask for nothing in particular. */
const withPayload = <Payload extends object>(
  worker: (action: { type: string; payload?: Payload }) => Generator<unknown, unknown, never>,
) =>
  function* (action: { type: string; payload?: Payload }): Steps {
    if (action.payload) yield* worker(action);
    else yield put(CartActions.getCartFailure(HybrisUtils.apiErrorMessage()));
  };

export function* watchCart(): Generator {
  yield takeEvery(Types.CREATE.CREATE_CART, openCart);
  yield takeEvery(Types.MERGE.MERGE_CART, mergeCart);
  yield takeLatest(Types.GET_CART.FETCH_GET_CART, latestRead(CartGateway.read, followCart));
  yield takeEvery(Types.DELETE.DELETE_CART, deleteCart);
  yield takeEvery(Types.ADD_TO_CART.FETCH, withPayload(addToCart));
  yield takeEvery(Types.ADD_PRODUCTS_TO_CART.FETCH, withPayload(addProducts));
  yield takeEvery(Types.OOS_REMOVE_ENTRIES.FETCH, removeEntries);
  yield takeEvery(Types.BUY_NOW.FETCH, withPayload(buyNow));
  for (const [type, worker] of ownWorkers) yield takeEvery(type, worker as never);
}
