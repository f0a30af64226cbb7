import { setApplicationStateChangedFlag } from '@/storage/tokenStorage';
import type { CallFacts } from './callFacts';
import { callNames } from './callNames';

const { carts, customer } = callNames;

/** The Broadleaf root's named calls after which the host app must read the shopper's state again. */
const STATE_CHANGING_CALLS = new Set([
  carts.addToCart,
  carts.addMultipleProducts,
  carts.updateProductQty,
  carts.deleteProductFromCart,
  carts.applyVouchers,
  carts.deleteVoucher,
  carts.applyGiftCards,
  carts.deleteGiftCard,
  carts.cardPromotionMessage,
  carts.cardBinPromotion,
  customer.addFeedback,
  customer.deleteReview,
]);

/** The shopper's account, favourites and membership. The host app shows them, too. */
const SHOPPER_DATA = /^\/?api\/(customer\/customers|item-lists|loyalty\/member)\b/;

/** Runs beside the call. */
export async function markAppStateChanged({ apiName, method, path }: CallFacts): Promise<void> {
  const isChange = STATE_CHANGING_CALLS.has(apiName) || (method !== 'GET' && SHOPPER_DATA.test(path));
  if (isChange) await setApplicationStateChangedFlag();
}
