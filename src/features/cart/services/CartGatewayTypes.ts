import type { Cart } from '../models/Cart';
import type { Entries } from '../models/Entries';
import type { CreateCart, GetCart } from '../state/CartRequests';

/** What the back ends do each in their own way. */
export interface CartChanges {
  setQuantity(line: Entries, quantity: number): Promise<void>;
  /** Those that are still there: what somebody has removed meanwhile is removed. */
  remove(lines: readonly Entries[]): Promise<void>;
}

/**
 * The shopper's basket, whichever back end keeps it. Every operation waits for those before it and leaves the cart in
 * the store as the back end then has it.
 */
export interface Gateway extends CartChanges {
  /** Finds or makes the cart of whoever shops now. After a sign-in the guest's cart goes into the shopper's. */
  open(request?: CreateCart): Promise<Cart>;
  /** A cart that is gone is replaced by a new one, unless it is new itself. */
  read(request: GetCart): Promise<Cart>;
}
