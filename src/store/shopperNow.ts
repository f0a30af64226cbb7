import { getState } from '@/store/getState';
import { shopperOf } from './shopper';

/** The current shopper; empty for a guest. */
export const shopperNow = (): string => shopperOf(getState());

/** Returns a function that tells later whether the shopper has changed, so that late answers stay out of the store. */
export function rememberShopperNow(): () => boolean {
  const shopper = shopperNow();
  return () => shopperNow() !== shopper;
}
