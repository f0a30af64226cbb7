import type { Gateway } from './CartGatewayTypes';
import { cartChanges } from './cartChanges';
import { bringInGuestCart, inTurn } from './changeCart';
import { loadCart, openCart } from './openCart';

const NOT_LOADED = 'checkOut:basketNotLoaded';

export const CartGateway: Gateway = {
  open: ({ basketLogin = false } = {}) =>
    inTurn('createCart', () => openCart(basketLogin ? 'FULL' : 'BASIC'), NOT_LOADED),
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
