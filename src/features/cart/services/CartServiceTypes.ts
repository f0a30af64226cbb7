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
  /** Reads the basket, and merges a guest's cart that still waits. Opens a new one in place of a basket that is gone. */
  tryMergeAndReload(request: GetCart): Promise<Cart>;
}
