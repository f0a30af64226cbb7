import type { ApiClient, Expected, RequestConfig, RequestOptions } from '@/api/ApiClient';
import { blHeaders } from '@/api/broadleaf/blHeaders';
import { callNames } from '@/api/callNames';
import { isSignedIn } from '@/features/session/state/isSignedIn';
import { isTokenRefused } from '../missingCart';
import type { BroadleafCart } from './BroadleafCart';
import { guestCartToken } from './guestCartToken';

/** Pricing a delivery raises the cart's version, so its callers send a later one than the stored. */
export const VERSION_AHEAD = 5;

export interface CartOptions {
  version?: number;
  guestToken?: string;
  headers?: Record<string, string>;
}

interface CartRequest extends RequestConfig, Pick<RequestOptions, 'mayBeNone'> {
  /** What the answer must contain; a cart by default. */
  expects?: Expected;
}

const CART: Expected = ['id'];

/** Calls a service that works on carts. The carts lie under `root`. */
export function createCartCaller(client: ApiClient, root: string) {
  const send = <Answer>(
    { expects = CART, mayBeNone, ...config }: CartRequest,
    apiName: string,
    headers: object = {},
  ): Promise<Answer> =>
    client.request<Answer>(config, {
      apiName,
      expects,
      mayBeNone,
      headers: { ...blHeaders.priceContext(), ...headers },
    });

  /** Guests send the cart's token with every call. An invalid one is replaced once. */
  async function call<Answer = BroadleafCart>(
    cartId: string,
    { url = '', ...config }: CartRequest,
    { version, guestToken, headers }: CartOptions = {},
    apiName = callNames.carts.getCart,
  ): Promise<Answer> {
    const sendWithToken = (token?: string) =>
      send<Answer>({ ...config, url: `${root}/${encodeURIComponent(cartId)}${url}` }, apiName, {
        ...blHeaders.cart({ version, guestToken: token }),
        ...headers,
      });
    if (isSignedIn() && !guestToken) return sendWithToken();
    const token = guestToken || (await guestCartToken.getOrRenew(cartId, version));
    try {
      return await sendWithToken(token);
    } catch (error) {
      if (!isTokenRefused(error)) throw error;
    }
    return sendWithToken(await guestCartToken.renew(cartId, version));
  }

  /** Changes a cart whose service needn't answer with it. `storeCartFrom` then reads what is missing. */
  const change = async (cartId: string, config: CartRequest, ...more: [CartOptions | undefined, string]) => ({
    ...(await call(cartId, { ...config, expects: 'record' }, ...more)),
    id: cartId,
  });

  return { send, call, change };
}
