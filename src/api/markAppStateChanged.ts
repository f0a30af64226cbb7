import { setApplicationStateChangedFlag } from '@/storage/tokenStorage';
import { callNames } from './callNames';

const { carts, customer } = callNames;

/** The Broadleaf root's calls after which the host app must read the shopper's state again. */
const STATE_CHANGING_CALLS = new Set([
  carts.addToCart,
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

/** Runs beside the call. */
export async function markAppStateChanged(apiName: string): Promise<void> {
  if (STATE_CHANGING_CALLS.has(apiName)) await setApplicationStateChangedFlag();
}
