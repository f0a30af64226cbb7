import { CartActions } from '@/features/cart/state/CartActions';
import { CartSelector } from '@/features/cart/state/CartSelector';
import { isSignedIn } from '@/features/session/state/isSignedIn';
import { dispatch } from '@/store/dispatch';
import { getState } from '@/store/getState';

/**
 * Loads a guest's basket before a sign-in. After a start, only the number of pieces is known. Promo codes have to be,
 * because a merge of baskets drops them.
 */
export function readGuestBasket(): void {
  const hasUnreadPieces = CartSelector.isCartDirty(getState()) && CartSelector.getBasketCount(getState()) > 0;
  if (hasUnreadPieces && !isSignedIn()) dispatch(CartActions.getCart({}));
}
