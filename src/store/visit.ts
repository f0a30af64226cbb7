import { select } from 'redux-saga/effects';
import { StoreProviderService } from './StoreProviderService';
import { shopperOf } from './shopper';

type Steps<Result> = Generator<unknown, Result, unknown>;

/**
 * Remembers who shops now. What it gives tells later whether somebody else does: then an answer that is still on
 * its way belongs to nobody and must not reach the store.
 */
export function* visit(): Steps<() => Steps<boolean>> {
  const shopper = shopperOf(yield select());
  return function* isOver(): Steps<boolean> {
    return shopperOf(yield select()) !== shopper;
  };
}

/** The current shopper, for code outside workers. */
export const shopperNow = (): string => shopperOf(StoreProviderService.getStore().getState());

/** `visit` for code outside workers. */
export function visitNow(): () => boolean {
  const shopper = shopperNow();
  return () => shopperNow() !== shopper;
}
