import type { Cart } from '../models/Cart';
import type { CartLine } from '../models/CartLine';
import type { CartLevel, GetCart } from '../state/CartRequests';

export interface CartChanges {
  setQuantity(line: CartLine, quantity: number): Promise<void>;
  /** Removes the lines that are still there. Lines that another phone has removed are no failure. */
  remove(lines: readonly CartLine[]): Promise<void>;
}

/**
 * The shopper's basket at either back end. Every operation waits for those before it, and stores the back end's new
 * cart.
 */
export interface CartService extends CartChanges {
  /** Finds or creates the cart of the current shopper. After a sign-in the guest's cart is merged into it. */
  mergeOrOpen(level?: CartLevel): Promise<Cart>;
  /** Also merges a guest's cart that still waits. A cart that is gone is replaced by a new one, unless it is new itself. */
  tryMergeAndReload(request: GetCart): Promise<Cart>;
}
