import { ApiClientError } from '@/api/ApiClientError';
import { HttpStatusCode } from '@/api/HttpConstants';

const { Unauthorized, RequestTimeout, TooManyRequests, InternalServerError } = HttpStatusCode;
/** Temporary refusals: the same request may succeed soon. */
const PASSING: readonly number[] = [Unauthorized, RequestTimeout, TooManyRequests];

/** Only a refusal proves that nothing was changed, nor will be. */
export function isRefused(error: unknown): boolean {
  const { statusCode = 0 } = error instanceof ApiClientError ? error.details : {};
  return statusCode > 0 && statusCode < InternalServerError && !PASSING.includes(statusCode);
}

interface Add {
  /** Identifies what is added. */
  wish: string;
  quantity: number;
  /** The cart as the shopper sees it. Once that has changed, another try is a new add. */
  seen: () => unknown;
  /** Number of pieces in the cart, as far as the app knows. */
  known: () => number;
  /** Number of pieces that the back end counts now; nothing when another cart has taken the place of this one. */
  count: () => Promise<number | undefined>;
}

interface Unanswered extends Pick<Add, 'quantity'> {
  seen: unknown;
  pieces: number;
  /** Found in the cart since. */
  isMade?: boolean;
}

const unanswered = new Map<string, Unanswered>();

/** Finds out which of the adds without an answer were made, and forgets the others. */
async function lookForAdds({ seen, count }: Add): Promise<void> {
  const before = seen();
  const pieces = await count();
  for (const [wish, one] of unanswered) {
    const isSame = pieces !== undefined && one.seen === before;
    const isMade = isSame && (one.isMade || pieces >= one.pieces + one.quantity);
    if (isMade) unanswered.set(wish, { ...one, seen: seen(), isMade });
    else unanswered.delete(wish);
  }
}

/**
 * A lost answer leaves open whether the back end added the article. The shopper's next add therefore looks into the
 * cart first, and adds nothing that is there already. It resolves without an answer then.
 */
export async function addOnce<Answer>(add: Add, send: () => Promise<Answer>): Promise<Answer | undefined> {
  const { wish, quantity, seen, known } = add;
  if (unanswered.size > 0) await lookForAdds(add);
  const isMade = unanswered.has(wish);
  unanswered.delete(wish);
  if (isMade) return undefined;
  try {
    return await send();
  } catch (error) {
    // Read now, because `send` may have found the cart.
    if (!isRefused(error)) unanswered.set(wish, { seen: seen(), pieces: known(), quantity });
    throw error;
  }
}
