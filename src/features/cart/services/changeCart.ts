import { ApiClientError } from '@/api/ApiClientError';
import { I18nService } from '@/i18n/I18nService';
import type { TextKey } from '@/i18n/TextKey';
import { dispatch } from '@/store/dispatch';
import { messageOf } from '@/store/request';
import { rememberShopperNow, shopperNow } from '@/store/shopperNow';
import { changeQueue } from '@/utils/changeQueue';
import { Logger } from '@/utils/Logger';
import type { Cart } from '../models/Cart';
import { CartActions } from '../state/CartActions';
import { cartFollowUps } from '../state/cartFollowUps';
import { explainIfFails } from './explainIfFails';
import { currentCartId, openCart, readOrOpenCart } from './openCart';
import { guestCartToMerge } from './savedCarts';
import { throwIfCartLocked } from './throwIfCartLocked';

const enqueue = changeQueue();

/**
 * Waits for all earlier changes to the cart, and words failures for the shopper. A guest's request continues after the
 * sign-in; a member's ends with the sign-out.
 */
export function queueCartStep<Answer>(step: () => Promise<Answer>, fallbackText: TextKey): Promise<Answer> {
  const shopper = shopperNow();
  const answer = enqueue(() => {
    if (shopper && shopper !== shopperNow()) throw new ApiClientError(I18nService.t(fallbackText));
    return step();
  });
  return explainIfFails(answer, fallbackText);
}

/** The guest's cart is merged first after a sign-in. While that fails, changes wait. */
export async function mergePendingGuestCart(): Promise<void> {
  if (!shopperNow() || !(await guestCartToMerge())) return;
  await openCart('FULL').catch((error) => Logger.warn('Cart merge failed', messageOf(error)));
}

/**
 * Marks the cart as outdated, so that the basket reloads it. After a time-out the shopper decides: a reload would delay
 * the next change.
 */
export function markCartOutdated(error?: unknown): void {
  const isTimeOut = error instanceof ApiClientError && error.details.isTimeOut;
  dispatch(
    isTimeOut
      ? CartActions.getCartFailure(I18nService.t('checkOut:basketNotLoaded'))
      : CartActions.markCartDirty(true),
  );
}

async function reloadCart(hasShopperChanged: () => boolean): Promise<Cart> {
  const cart = await explainIfFails(readOrOpenCart({ fields: 'FULL' }), 'checkOut:basketNotLoaded');
  if (!hasShopperChanged()) cartFollowUps(cart).forEach(dispatch);
  return cart;
}

interface Change<Answer> {
  /** Tells which cart is changed, where that may be another one than the basket. */
  cartId?: () => string | Promise<string>;
  /** Makes the change, with the shopper's cart as it is by now. */
  send: () => Promise<Answer>;
  /** Time of reading the cart when the answer doesn't hold it: at once, or with the next look at the basket. */
  readAfter?: 'now' | 'later';
  /** For calls with an empty answer: checks in the cart that is read next whether the change was made. */
  isMade?: (cart: Cart, answer: Answer) => boolean;
  /** Text for failures without a known reason. */
  fallbackText?: TextKey;
}

/**
 * The one way to change the shopper's cart, at both back ends: the change waits for its turn, is sent, and followed by a
 * read. Failures are reported by the calls that fail.
 *
 *   changeCart({ send: async () => cartCalls.updateCartItem(await currentCartId(), item) });
 */
export const changeCart = <Answer>({
  cartId = currentCartId,
  send,
  readAfter,
  isMade,
  fallbackText = 'checkOut:basketNotChanged',
}: Change<Answer>): Promise<Answer> =>
  queueCartStep(async () => {
    await throwIfCartLocked(await cartId());
    await mergePendingGuestCart();
    const hasShopperChanged = rememberShopperNow();
    try {
      const answer = await send();
      if (hasShopperChanged()) return answer;
      if (isMade) {
        if (!isMade(await reloadCart(hasShopperChanged), answer))
          throw new ApiClientError('', { statusCode: 0 });
      } else if (readAfter === 'now') {
        // The change is made, even if this read fails.
        await reloadCart(hasShopperChanged).catch(markCartOutdated);
      }
      if (readAfter === 'later') markCartOutdated();
      return answer;
    } catch (error) {
      // The cart may be gone, or the change made and only its answer lost.
      if (!hasShopperChanged()) markCartOutdated(error);
      throw error;
    }
  }, fallbackText);
