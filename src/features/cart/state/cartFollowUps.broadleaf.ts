import type { Cart } from '../models/Cart.broadleaf';
import type { AddToCart, GetCart } from './CartRequests';

/** The basket's page asks for its own. */
export function* followCart(_cart: Cart, _request: GetCart): Generator<unknown, void, never> {}

/** The answer to an add is the whole cart. */
export function* followAdd(_added: AddToCart): Generator<unknown, void, never> {}
