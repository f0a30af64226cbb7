import { blHeaders } from './blHeaders';
import { heldClient } from './heldClient';

export interface GuestCartToken {
  token: { tokenString: string; expirationTime: string };
}

interface Options {
  version?: number;
  headers?: Record<string, string>;
}

export const BLCheckoutClient = heldClient({
  timeout: 'checkout',
  operations: (client) => ({
    /** The token opens the cart for anybody who has it. */
    generateGuestToken: (cartId: string, { version, headers }: Options = {}) =>
      client.post<GuestCartToken>(
        `api/cart-operations/cart/${encodeURIComponent(cartId)}/guest-token`,
        undefined,
        undefined,
        { headers: { ...blHeaders.cart({ version }), ...headers }, promises: ['token'] },
      ),
  }),
});
