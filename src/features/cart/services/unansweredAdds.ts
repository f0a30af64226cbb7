import { ApiClientError } from '@/api/ApiClientError';
import { StringUtils } from '@/utils/StringUtils';

export const CHANGE_KEY_HEADER = 'Idempotency-Key';

interface Unanswered {
  key: string;
  /** How many the basket held then. */
  held: number;
}

const unanswered = new Map<string, Unanswered>();

const hasAnswer = (error: unknown): boolean =>
  error instanceof ApiClientError && Boolean(error.details.statusCode);

/**
 * Sends an add under a key of its own. When the answer gets lost, nobody knows whether the back end has made it: the
 * shopper's next try goes under the same key, so that it is made once. Once the basket shows it, a try is a new add.
 */
export async function addOnce<Answer>(
  article: string,
  held: number,
  send: (headers: Record<string, string>) => Promise<Answer>,
): Promise<Answer> {
  const before = unanswered.get(article);
  const key = before && held <= before.held ? before.key : StringUtils.generateUUID();
  unanswered.set(article, { key, held });
  try {
    const answer = await send({ [CHANGE_KEY_HEADER]: key });
    unanswered.delete(article);
    return answer;
  } catch (error) {
    if (hasAnswer(error)) unanswered.delete(article);
    throw error;
  }
}
