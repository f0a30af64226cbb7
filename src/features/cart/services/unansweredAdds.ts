import { ApiClientError } from '@/api/ApiClientError';
import { HttpStatusCode } from '@/api/HttpConstants';
import { StoreProviderService } from '@/store/StoreProviderService';
import { StringUtils } from '@/utils/StringUtils';
import { cartOf } from '../state/sharedCartSelector';

export const CHANGE_KEY_HEADER = 'Idempotency-Key';

interface Unanswered {
  key: string;
  /** What the basket showed then. */
  basket: unknown;
}

const unanswered = new Map<string, Unanswered>();

/** Only a refusal says that nothing was changed. */
export function isRefused(error: unknown): boolean {
  const { statusCode = 0 } = error instanceof ApiClientError ? error.details : {};
  return statusCode > 0 && statusCode < HttpStatusCode.InternalServerError;
}

/**
 * Sends an add under a key of its own. When the answer gets lost, nobody knows whether the back end has made it: the
 * shopper's next try goes under the same key, so that it is made once. Once the basket has been read again, the
 * shopper has seen what became of it, and a try is a new add.
 */
export async function addOnce<Answer>(
  article: string,
  send: (headers: Record<string, string>) => Promise<Answer>,
): Promise<Answer> {
  const { basketData: basket } = cartOf(StoreProviderService.getStore().getState());
  const before = unanswered.get(article);
  const key = before && before.basket === basket ? before.key : StringUtils.generateUUID();
  try {
    const answer = await send({ [CHANGE_KEY_HEADER]: key });
    unanswered.delete(article);
    return answer;
  } catch (error) {
    if (isRefused(error)) unanswered.delete(article);
    else unanswered.set(article, { key, basket });
    throw error;
  }
}
