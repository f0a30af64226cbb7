import { select } from 'redux-saga/effects';
import { getState } from '@/store/getState';
import { shopperOf } from './shopper';

type Steps<Result> = Generator<unknown, Result, unknown>;

/**
 * Remembers the current shopper. The returned function tells later whether the shopper has changed, so that late
 * answers stay out of the store.
 */
export function* rememberShopper(): Steps<() => Steps<boolean>> {
  const shopper = shopperOf(yield select());
  return function* hasShopperChanged(): Steps<boolean> {
    return shopperOf(yield select()) !== shopper;
  };
}

/** The current shopper, for code outside workers. */
export const shopperNow = (): string => shopperOf(getState());

/** `rememberShopper` for code outside workers. */
export function rememberShopperNow(): () => boolean {
  const shopper = shopperNow();
  return () => shopperNow() !== shopper;
}
