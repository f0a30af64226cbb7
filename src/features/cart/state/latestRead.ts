import type { UnknownAction } from '@reduxjs/toolkit';
import { call, put } from 'redux-saga/effects';
import { apiErrorMessage } from '@/api/apiErrorMessage';
import { messageOf, type RequestCallback } from '@/store/request';
import { rememberShopper } from '@/store/shopperNow';
import { Logger } from '@/utils/Logger';
import type { Cart } from '../models/Cart';
import { CartActions } from './CartActions';
import type { CartLevel, GetCart } from './CartRequests';

type Steps = Generator<unknown, void, never>;

const LEVELS: CartLevel[] = ['BASIC', 'DEFAULT', 'FULL'];

/** Joins two reads into one that has the details of both. */
function together(older: GetCart, newer: GetCart): GetCart {
  const levelOf = ({ fields = 'FULL' }: GetCart) => LEVELS.indexOf(fields);
  return {
    ...older,
    ...newer,
    fields: LEVELS[Math.max(levelOf(older), levelOf(newer))],
    fromBasket: older.fromBasket || newer.fromBasket,
  };
}

interface Unanswered {
  request: GetCart;
  callbacks: RequestCallback[];
  /** Tells whether another shopper has come since. */
  hasShopperChanged: () => Generator<unknown, boolean, unknown>;
}

/**
 * The worker of cart reads, for `takeLatest`. A newer read takes over the details that the running one should load,
 * and answers its callers too.
 */
export function latestRead(
  read: (request: GetCart) => Promise<Cart>,
  after: (cart: Cart) => UnknownAction[],
) {
  let unanswered: Unanswered | undefined;

  const answer = (result: Parameters<RequestCallback>[0]): void => {
    const { callbacks = [] } = unanswered ?? {};
    unanswered = undefined;
    for (const callback of callbacks) {
      try {
        callback({ ...result });
      } catch (error) {
        Logger.error('The caller of a cart read failed', messageOf(error));
      }
    }
  };
  const dismiss = () => answer({ status: false, message: '' });

  return function* worker({ payload }: { type: string; payload?: GetCart }): Steps {
    if (!payload) {
      yield put(CartActions.getCartFailure(apiErrorMessage()));
      return;
    }
    if (unanswered && (yield* unanswered.hasShopperChanged())) dismiss();
    const { callback, ...asked } = payload;
    const hasShopperChanged = yield* rememberShopper();
    const request = unanswered ? together(unanswered.request, asked) : asked;
    const callbacks = [...(unanswered?.callbacks ?? []), ...(callback ? [callback] : [])];
    unanswered = { request, callbacks, hasShopperChanged };
    try {
      const cart: Cart = yield call(read, request);
      if (yield* hasShopperChanged()) {
        dismiss();
        return;
      }
      answer({ status: true, message: 'success', cart });
      for (const action of after(cart)) yield put(action);
    } catch (error) {
      const message = messageOf(error);
      Logger.warn('The cart could not be read', message);
      if (!(yield* hasShopperChanged())) yield put(CartActions.getCartFailure(message));
      answer({ status: false, message });
    }
  };
}
