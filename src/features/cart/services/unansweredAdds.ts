import { ApiClientError } from '@/api/ApiClientError';
import { HttpStatusCode } from '@/api/HttpConstants';

/** Only a refusal says that nothing was changed. */
export function isRefused(error: unknown): boolean {
  const { statusCode = 0 } = error instanceof ApiClientError ? error.details : {};
  return statusCode > 0 && statusCode < HttpStatusCode.InternalServerError;
}

interface Add {
  /** Tells one wish from another. */
  wish: string;
  quantity: number;
  /** The cart as the shopper sees it. Once that has changed, another try is a new add. */
  seen: () => unknown;
  /** Number of pieces in the cart, as far as the app knows. */
  known: () => number;
  /** Number of pieces that the back end counts now. */
  count: () => Promise<number>;
}

const unanswered = new Map<string, { seen: unknown; pieces: number }>();

/**
 * A lost answer leaves open whether the back end added the article. The shopper's next try therefore looks into the
 * cart first, and adds nothing that is there already. It resolves without an answer then.
 */
export async function addOnce<Answer>(add: Add, send: () => Promise<Answer>): Promise<Answer | undefined> {
  const { wish, quantity, seen, known, count } = add;
  const before = unanswered.get(wish);
  if (before && before.seen === seen()) {
    const isMade = (await count()) >= before.pieces + quantity;
    unanswered.delete(wish);
    if (isMade) return undefined;
  }
  try {
    const answer = await send();
    unanswered.delete(wish);
    // Pieces of this add must not be taken for those of another.
    for (const other of unanswered.values()) other.pieces += quantity;
    return answer;
  } catch (error) {
    if (isRefused(error)) unanswered.delete(wish);
    else unanswered.set(wish, { seen: seen(), pieces: known() });
    throw error;
  }
}
