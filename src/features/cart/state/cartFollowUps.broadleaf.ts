import type { UnknownAction } from '@reduxjs/toolkit';
import { put } from 'redux-saga/effects';
import { ConfigHelper } from '@/config/ConfigHelper';
import type { Cart } from '../models/Cart.broadleaf';
import { CartActions } from './CartActions';
import type { AddToCart, GetCart } from './CartRequests';

/** What is asked for whenever it is known anew what lies in the cart. */
export function* followCart({ cartId }: Cart, _request: GetCart): Generator<unknown, void, never> {
  if (ConfigHelper.isInternationShippingFromMdcEnableCheck()) {
    yield put(CartActions.fetchIsMdcCartProductDetails({ cartId }));
  }
}

/** The answer to an add is the whole cart. */
export const afterAdd = (_added: AddToCart): UnknownAction[] => [];
