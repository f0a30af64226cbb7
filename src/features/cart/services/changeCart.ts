import { ApiClientError } from '@/api/ApiClientError';
import { I18nService } from '@/i18n/I18nService';
import type { TextKey } from '@/i18n/TextKey';
import { messageOf } from '@/store/request';
import { StoreProviderService } from '@/store/StoreProviderService';
import { shopperNow, visitNow } from '@/store/visit';
import { changeQueue } from '@/utils/changeQueue';
import { Logger } from '@/utils/Logger';
import { CartActions } from '../state/CartActions';
import { CartUtils } from './CartUtils';
import { inWords } from './inWords';
import { loadCart, openCart } from './openCart';
import { reported } from './reported';

const dispatch = (action: { type: string }) => StoreProviderService.getStore().dispatch(action);

const enqueue = changeQueue();

/**
 * Waits for whatever is done with the cart before. A failure is reported by name, and told in the shopper's words.
 * What a guest has asked for goes on after the sign-in; what a shopper has asked for ends with the sign-out.
 */
export function inTurn<Answer>(
  name: string,
  step: () => Promise<Answer>,
  unknownReason: TextKey,
): Promise<Answer> {
  const shopper = shopperNow();
  const answer = enqueue(() => {
    if (shopper && shopper !== shopperNow()) throw new ApiClientError(I18nService.t(unknownReason));
    return reported(name, step);
  });
  return inWords(answer, unknownReason);
}

/** What a guest chose comes first into the cart of the shopper who has signed in. While that fails, it waits. */
export async function bringInGuestCart(): Promise<void> {
  if (!shopperNow() || !(await CartUtils.getGuestCartId())) return;
  await openCart('BASIC').catch((error) => Logger.warn('The guest’s cart still waits', messageOf(error)));
}

/** The change is made, whatever becomes of this read: the basket then offers to load again. */
async function readAgain(): Promise<void> {
  try {
    await inWords(loadCart({ fields: 'FULL' }), 'checkOut:basketNotLoaded');
  } catch (error) {
    dispatch(CartActions.markCartDirty(true));
    dispatch(CartActions.getCartFailure(messageOf(error)));
  }
}

interface Change<Answer> {
  /** Names the call in reports. */
  name: string;
  /** Makes the change. Only here is it known which cart is the shopper's, and how it looks by now. */
  send: () => Promise<Answer>;
  /** When the cart is read that the answer does not tell: at once, or with the next look at the basket. */
  readAfter?: 'now' | 'later';
  /** What the shopper reads when nobody knows why it failed. */
  unknownReason?: TextKey;
}

/**
 * The one way to change the shopper's cart, at both back ends: the change waits for its turn, is sent, reported when
 * it fails, and followed by a read.
 *
 *   changeCart({ name: 'applyVouchers', send: async () => CartRepository.applyVouchers(await callForCart({ voucherId })) });
 */
export const changeCart = <Answer>({
  name,
  send,
  readAfter,
  unknownReason = 'checkOut:basketNotChanged',
}: Change<Answer>): Promise<Answer> =>
  inTurn(
    name,
    async () => {
      await bringInGuestCart();
      const isOver = visitNow();
      let isUnknown = true;
      try {
        const answer = await send();
        isUnknown = readAfter === 'later';
        if (readAfter === 'now' && !isOver()) await readAgain();
        return answer;
      } finally {
        // After a failure too: the cart may be gone, or the change made and only its answer lost.
        if (isUnknown && !isOver()) dispatch(CartActions.markCartDirty(true));
      }
    },
    unknownReason,
  );
