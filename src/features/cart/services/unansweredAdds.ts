import { isFinalRefusal } from '@/api/classifyFailure';

interface Add {
  /** Identifies what is added. */
  key: string;
  quantity: number;
  /** The cart as the shopper sees it. Once that has changed, another try is a new add. */
  fingerprintCart: () => unknown;
  /** Number of pieces in the cart, as far as the app knows. */
  countShownPieces: () => number;
  /** Number of pieces that the back end counts now; nothing when another cart has taken the place of this one. */
  reloadAndCountPieces: () => Promise<number | undefined>;
}

interface UnansweredAdd extends Pick<Add, 'quantity'> {
  cartFingerprint?: unknown;
  /** Number of pieces before the add. */
  piecesBefore: number;
  /** True once a later read has shown the article in the cart. */
  isAdded?: boolean;
}

const unansweredAdds = new Map<string, UnansweredAdd>();

/** Finds out which of the adds without a response were made, and forgets the others. */
async function settleUnansweredAdds({ fingerprintCart, reloadAndCountPieces }: Add): Promise<void> {
  const cartFingerprint = fingerprintCart();
  const pieces = await reloadAndCountPieces();
  for (const [key, add] of unansweredAdds) {
    const isSameCart = pieces !== undefined && add.cartFingerprint === cartFingerprint;
    add.isAdded = isSameCart && (add.isAdded || pieces >= add.piecesBefore + add.quantity);
    if (!add.isAdded) unansweredAdds.delete(key);
  }
}

/**
 * A lost response leaves open whether the back end added the article. The shopper's next add therefore looks into the
 * cart first, and sends nothing if the article is there already.
 */
export async function sendUnlessAdded<Answer>(
  add: Add,
  send: () => Promise<Answer>,
): Promise<Answer | undefined> {
  const { key, quantity, fingerprintCart, countShownPieces } = add;
  if (unansweredAdds.size > 0) await settleUnansweredAdds(add);
  const isAdded = unansweredAdds.has(key);
  unansweredAdds.delete(key);
  try {
    return isAdded ? undefined : await send();
  } catch (error) {
    // Read now, because `send` may have found the cart.
    if (!isFinalRefusal(error)) unansweredAdds.set(key, { piecesBefore: countShownPieces(), quantity });
    throw error;
  } finally {
    // What this add has changed doesn't make another try of an earlier one a new add.
    for (const unansweredAdd of unansweredAdds.values()) unansweredAdd.cartFingerprint = fingerprintCart();
  }
}
