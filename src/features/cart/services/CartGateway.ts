/*
 * Runs opening and reading of the cart as steps of `inTurn`, both with the same text key for
 * failures, and takes the changing operations from `cartChanges`.
 */
import { visitNow } from '@/store/visit';
import type { Gateway } from './CartGatewayTypes';
import { cartChanges } from './cartChanges';
import { bringInGuestCart, doubtCart, inTurn } from './changeCart';
import { loadCart, openCart } from './openCart';

const NOT_LOADED = 'checkOut:basketNotLoaded';

export const CartGateway: Gateway = {
  open: ({ basketLogin = false } = {}) =>
    inTurn(
      'createCart',
      async () => {
        // Taken before the call, so that a late failure does not mark the cart of a later visit.
        const isOver = visitNow();
        try {
          return await openCart(basketLogin ? 'FULL' : 'BASIC');
        } catch (error) {
          // The merged basket has to be read, because its content is unknown.
          if (!isOver()) doubtCart();
          throw error;
        }
      },
      NOT_LOADED,
    ),
  read: (request) =>
    inTurn(
      'getCart',
      async () => {
        await bringInGuestCart();
        return loadCart(request);
      },
      NOT_LOADED,
    ),
  ...cartChanges,
};
