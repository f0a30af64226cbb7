import { put, takeEvery, takeLatest } from 'redux-saga/effects';
import { HybrisUtils } from '@/api/HybrisUtils';
import { AnalyticsActions } from '@/features/analytics/state/AnalyticsActions';
import { isHybris } from '@/root';
import { request } from '@/store/request';
import type { Cart } from '../models/Cart';
import { type BuyNowAnswer, BuyNowRepository } from '../services/BuyNowRepository';
import { CartGateway } from '../services/CartGateway';
import { CartActions } from './CartActions';
import { CartActionTypes as Types } from './CartActionTypes';
import type { BuyNow, CreateCart } from './CartRequests';
import { afterRead } from './cartFollowUps';
import { latestRead } from './latestRead';
import { ownWorkers } from './ownWorkers';

/** Finds or creates the basket of the current shopper. After a sign-in the guest's is merged into it. */
const openCart = request<CreateCart | undefined, Cart>({
  name: 'Opening the cart',
  call: (payload) => CartGateway.open(payload),
  success: () => CartActions.createCartSuccess(),
  failure: CartActions.createCartFailure,
  answer: (cart) => ({ message: 'success', cart }),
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
  worker: (action: { type: string; payload: Payload }) => Generator<unknown, unknown, never>,
) =>
  function* (action: { type: string; payload?: Payload }): Generator<unknown, void, never> {
    if (action.payload) yield* worker(action as { type: string; payload: Payload });
    else yield put(CartActions.getCartFailure(HybrisUtils.apiErrorMessage()));
  };

/** The worker of each request. */
const workers: [type: string, worker: unknown][] = [
  [Types.CREATE.CREATE_CART, openCart],
  [Types.BUY_NOW.FETCH, withPayload<BuyNow>(buyNow)],
  ...ownWorkers,
];

const refuse = async (): Promise<never> => {
  throw new Error('The back end of this root has no answer to it');
};

/** Requests that only the other root's back end knows. They fail at once. */
function foreignWorkers(): typeof workers {
  const { STATE: _changes, GET_CART: _read, ...requests } = Types;
  const answered = workers.map(([type]) => type);
  return Object.values(requests).flatMap(({ SUCCESS: _success, FAILURE, ...asked }) =>
    Object.values(asked)
      .filter((type) => !answered.includes(type))
      .map((type): [string, unknown] => [
        type,
        request({ name: type, call: refuse, failure: (payload) => ({ type: FAILURE, payload }) }),
      ]),
  );
}

/** Requests that start again with each new cart, because answers about an older one must not follow. */
const OF_LATEST_CART = [Types.GET_CART_OVANTI_POINTS.FETCH, Types.GET_IS_MDC_PRODUCTS_DETAILS.FETCH];

export function* watchCart(): Generator {
  yield takeLatest(Types.GET_CART.FETCH_GET_CART, latestRead(CartGateway.read, afterRead));
  for (const [type, worker] of [...workers, ...foreignWorkers()]) {
    const take = OF_LATEST_CART.includes(type) ? takeLatest : takeEvery;
    yield take(type, worker as never);
  }
}
