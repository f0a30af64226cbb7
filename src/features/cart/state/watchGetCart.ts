import { call, put, takeLatest } from 'redux-saga/effects';
import { messageOf, type RequestCallback } from '@/store/request';
import { rememberShopper } from '@/store/shopperNow';
import { Logger } from '@/utils/Logger';
import type { Cart } from '../models/Cart';
import { CartService } from '../services/CartService';
import { CartActions } from './CartActions';
import type { CartLevel, GetCart } from './CartRequests';
import { createFollowUpRequests } from './createFollowUpRequests';

type Steps = Generator<unknown, void, never>;

const LEVELS: CartLevel[] = ['BASIC', 'DEFAULT', 'FULL'];

function pickFullerRead(older: GetCart, newer: GetCart): GetCart {
  const levelOf = ({ fields = 'FULL' }: GetCart) => LEVELS.indexOf(fields);
  return { fields: LEVELS[Math.max(levelOf(older), levelOf(newer))] };
}

interface PendingRead {
  request: GetCart;
  callbacks: RequestCallback[];
  hasShopperChanged: () => Generator<unknown, boolean, unknown>;
}

/**
 * Runs the reads of the cart. A newer read takes over the details that the running one should load, and answers its
 * callers too.
 */
export function* watchGetCart(): Generator {
  let pendingRead: PendingRead | undefined;

  const endPendingRead = (result: Parameters<RequestCallback>[0]): void => {
    const { callbacks = [] } = pendingRead ?? {};
    pendingRead = undefined;
    for (const callback of callbacks) {
      try {
        callback({ ...result });
      } catch (error) {
        Logger.error('The caller of a cart read failed', messageOf(error));
      }
    }
  };
  const cancelPendingRead = () => endPendingRead({ status: false, message: '' });

  yield takeLatest(CartActions.getCart, function* readCart({ payload }): Steps {
    if (pendingRead && (yield* pendingRead.hasShopperChanged())) cancelPendingRead();
    const { callback, ...newRequest } = payload;
    const hasShopperChanged = yield* rememberShopper();
    const request = pendingRead ? pickFullerRead(pendingRead.request, newRequest) : newRequest;
    const callbacks = [...(pendingRead?.callbacks ?? []), ...(callback ? [callback] : [])];
    pendingRead = { request, callbacks, hasShopperChanged };
    try {
      const cart: Cart = yield call(CartService.tryMergeAndReload, request);
      if (yield* hasShopperChanged()) {
        cancelPendingRead();
        return;
      }
      endPendingRead({ status: true, message: 'success', cart });
      for (const action of createFollowUpRequests(cart)) yield put(action);
    } catch (error) {
      const message = messageOf(error);
      Logger.warn('The cart could not be read', message);
      if (!(yield* hasShopperChanged())) yield put(CartActions.getCartFailure(message));
      endPendingRead({ status: false, message });
    }
  });
}
