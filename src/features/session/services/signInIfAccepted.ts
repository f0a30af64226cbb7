import { isUnanswered } from '@/api/classifyFailure';
import { errorAfterChange } from '@/api/errorAfterChange';
import { pollUntil } from '@/utils/pollUntil';

/** After a lost response, a new password that opens the account proves that the back end has accepted it. */
export async function signInIfAccepted<Response>(error: unknown, signIn: () => Promise<Response>) {
  const response = isUnanswered(error) ? await pollUntil(signIn, Boolean) : undefined;
  if (response) return response;
  throw errorAfterChange(error);
}
