import type { Cart } from '../models/Cart';
import type { Entries } from '../models/Entries';
import type { CreateCart, GetCart } from '../state/CartRequests';

/** Cart changes that each back end makes in its own way. */
export interface CartChanges {
  setQuantity(line: Entries, quantity: number): Promise<void>;
  /** Removes the lines that are still there. Lines that another phone has removed are no failure. */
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
