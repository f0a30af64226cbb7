import { messageOf } from '@/store/request';
import { Logger } from '@/utils/Logger';

/** Logs a failure under the words that the support team looks for, and passes it on to the caller. */
export async function logAndRethrow<Answer>(text: string, answer: Promise<Answer>): Promise<Answer> {
  try {
    return await answer;
  } catch (error) {
    Logger.info(text, messageOf(error));
    throw error;
  }
}
