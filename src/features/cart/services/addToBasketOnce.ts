/*
 * Ties `addOnce` to the shopper's basket by supplying the basket last seen, the piece count in the
 * store and a way to count afresh.
 */
import { StoreProviderService } from '@/store/StoreProviderService';
import { CartSelector } from '../state/CartSelector';
import { cartOf } from '../state/sharedCartSelector';
import { loadCart } from './openCart';
import { addOnce } from './unansweredAdds';

const state = () => StoreProviderService.getStore().getState();
const known = (): number => CartSelector.getBasketCount(state());

/** `addOnce` for the shopper's basket. It is a step of `changeCart`. */
export const addToBasketOnce = <Answer>(
  wish: unknown,
  quantity: number,
  send: () => Promise<Answer>,
): Promise<Answer | undefined> =>
  addOnce(
    {
      wish: JSON.stringify(wish),
      quantity,
      seen: () => cartOf(state()).basketData,
      known,
      // The load must finish first, because `known` reads only the store and would otherwise
      // return the old count.
      async count() {
        await loadCart({ fields: 'FULL' });
        return known();
      },
    },
    send,
  );
