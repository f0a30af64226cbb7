import { isFinalRefusal } from '@/api/classifyFailure';
import { readLatest } from './readLatest';

interface Add {
  /** Identifies what is added. */
  key: string;
  quantity: number;
  getCartId: () => string | undefined;
  /** Number of pieces in the cart, as far as the app knows. */
  countShownPieces: () => number;
  /** Number of pieces that the back end counts now. */
  reloadAndCountPieces: () => Promise<number>;
}

interface UnansweredAdd extends Pick<Add, 'quantity'> {
  /** The cart as the shopper sees it. Once that has changed, another try is a new add. */
  cartId?: string;
  shownPieces?: number;
  /** True once a later read has shown the article in the cart. */
  isAdded?: boolean;
}

const unansweredAdds = new Map<string, UnansweredAdd>();

/** Finds out which of the adds without a response were made, and forgets the others. */
async function settleUnansweredAdds(newAdd: Add): Promise<void> {
  const cartId = newAdd.getCartId();
  const shownPieces = newAdd.countShownPieces();
  const pieces = await readLatest(newAdd.reloadAndCountPieces, (count) => count > shownPieces);
  const isSameCart = !cartId || newAdd.getCartId() === cartId;
  for (const [key, add] of unansweredAdds) {
    const isCartUnchanged = isSameCart && add.cartId === cartId && add.shownPieces === shownPieces;
    add.isAdded = isCartUnchanged && (add.isAdded || pieces >= shownPieces + add.quantity);
    if (!add.isAdded) unansweredAdds.delete(key);
  }
}

/**
 * A lost response leaves open whether the back end added the article. The shopper's next add therefore looks into the
 * cart first, and sends nothing if the article is there already.
 */
export async function sendUnlessAdded<Answer>(
  newAdd: Add,
  send: () => Promise<Answer>,
): Promise<Answer | undefined> {
  const { key, quantity, getCartId, countShownPieces } = newAdd;
  if (unansweredAdds.size > 0) await settleUnansweredAdds(newAdd);
  const isAdded = unansweredAdds.has(key);
  unansweredAdds.delete(key);
  try {
    return isAdded ? undefined : await send();
  } catch (error) {
    if (!isFinalRefusal(error)) unansweredAdds.set(key, { quantity });
    throw error;
  } finally {
    // This add may have changed the cart. Earlier ones without a response are compared with it as it is now.
    for (const add of unansweredAdds.values())
      Object.assign(add, { cartId: getCartId(), shownPieces: countShownPieces() });
  }
}
