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
  /** What the shopper has seen of the cart. Once that has changed, a try is a new add. */
  seen: () => unknown;
  /** How many pieces the cart holds, as far as the app knows. */
  known: () => number;
  /** The same, as the back end tells it now. */
  count: () => Promise<number>;
}

const unanswered = new Map<string, { seen: unknown; pieces: number }>();

/**
 * When the answer to an add gets lost, nobody knows whether the back end has made it: the shopper's next try looks into
 * the cart first, and adds nothing that lies there already. Then there is no answer.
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
    // These pieces must not pass for those of another wish.
    for (const other of unanswered.values()) other.pieces += quantity;
    return answer;
  } catch (error) {
    if (isRefused(error)) unanswered.delete(wish);
    else unanswered.set(wish, { seen: seen(), pieces: known() });
    throw error;
  }
}
