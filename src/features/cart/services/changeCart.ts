import { ApiClientError } from '@/api/ApiClientError';
import { I18nService } from '@/i18n/I18nService';
import type { TextKey } from '@/i18n/TextKey';
import { dispatch } from '@/store/dispatch';
import { messageOf } from '@/store/request';
import { rememberShopperNow, shopperNow } from '@/store/shopperNow';
import { changeQueue } from '@/utils/changeQueue';
import { Logger } from '@/utils/Logger';
import { findBasketId } from '../currentCart';
import type { Cart } from '../models/Cart';
import { CartActions } from '../state/CartActions';
import { createFollowUpRequests } from '../state/createFollowUpRequests';
import { describeError } from './describeError';
import { canMergeGuestCart } from './mergeableGuestCart';
import { saveGuestCodes } from './mergeGuestBasket';
import { mergeOrOpenCart, reloadOrOpenBasket } from './mergeOrOpenCart';
import { throwIfCartLocked } from './throwIfCartLocked';

const enqueue = changeQueue();

/**
 * Waits for all earlier changes to the cart, and words failures for the shopper. A guest's request continues after the
 * sign-in; a member's ends with the sign-out.
 */
export async function queueCartStep<Answer>(
  step: () => Promise<Answer>,
  fallbackText: TextKey = 'checkOut:basketNotLoaded',
): Promise<Answer> {
  const shopper = shopperNow();
  try {
    return await enqueue(() => {
      if (shopper && shopper !== shopperNow()) throw new ApiClientError(I18nService.t(fallbackText));
      return step().finally(saveGuestCodes);
    });
  } catch (error) {
    const { details, apiError } = error as Partial<ApiClientError>;
    const message = describeError(error, fallbackText);
    const failure = new ApiClientError(message, details && { ...details, message });
    failure.apiError = apiError;
    throw failure;
  }
}

/** Merges the guest's cart after a sign-in. If that fails, the caller goes on without it, and the next one tries again. */
export async function tryMergeGuestCart(): Promise<void> {
  if (!(await canMergeGuestCart())) return;
  await mergeOrOpenCart('FULL').catch((error) => Logger.warn('Cart merge failed', messageOf(error)));
}

/** Makes the basket's page reload the cart. */
export const markCartOutdated = () => dispatch(CartActions.markCartDirty(true));

/**
 * The cart may be gone, or the change made and only its answer lost, so the cart is reloaded. After a time-out the
 * shopper decides: a reload would delay the next change.
 */
function markOutdatedOrFailed(error: unknown): void {
  const isTimeOut = error instanceof ApiClientError && error.details.isTimeOut;
  if (isTimeOut) dispatch(CartActions.getCartFailure(I18nService.t('checkOut:basketNotLoaded')));
  else markCartOutdated();
}

/** Reads the cart, and asks for what belongs to its lines. */
export async function readCartAndFollowUp(read: () => Promise<Cart>): Promise<Cart> {
  const hasShopperChanged = rememberShopperNow();
  const cart = await read();
  if (!hasShopperChanged()) createFollowUpRequests(cart).forEach(dispatch);
  return cart;
}

interface Change<Answer> {
  /** Tells which cart is changed, where that may be another one than the basket. */
  cartId?: () => string | Promise<string>;
  /** Makes the change, with the shopper's cart as it is by now. */
  send: () => Promise<Answer>;
  /** When to read the cart, if the answer doesn't hold it: at once, or when the basket is next looked at. */
  readAfter?: 'now' | 'later';
  /** Text for failures without a known reason. */
  fallbackText?: TextKey;
}

/**
 * The one way to change the shopper's cart, at both back ends: the change waits for its turn and is sent; `readAfter` says
 * whether the cart is read then. Failures are reported by the calls that fail.
 */
export const changeCart = <Answer>({
  cartId = findBasketId,
  send,
  readAfter,
  fallbackText = 'checkOut:basketNotChanged',
}: Change<Answer>): Promise<Answer> =>
  queueCartStep(async () => {
    await throwIfCartLocked(await cartId());
    await tryMergeGuestCart();
    const hasShopperChanged = rememberShopperNow();
    try {
      const answer = await send();
      if (hasShopperChanged()) return answer;
      // The change is made, even if this read fails.
      if (readAfter === 'now') await readCartAndFollowUp(reloadOrOpenBasket).catch(markOutdatedOrFailed);
      if (readAfter === 'later') markCartOutdated();
      return answer;
    } catch (error) {
      if (!hasShopperChanged()) markOutdatedOrFailed(error);
      throw error;
    }
  }, fallbackText);
