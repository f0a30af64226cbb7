import { isUnanswered } from '@/api/classifyFailure';
import { errorAfterChange } from '@/api/errorAfterChange';
import { pollUntil } from '@/utils/pollUntil';

/**
 * After a lost response, a new password that opens the account proves that the back end has accepted it. Tried only
 * twice, because shops may lock an account after the third wrong password.
 */
export async function signInIfAccepted<Response>(error: unknown, signIn: () => Promise<Response>) {
  const response = isUnanswered(error) ? await pollUntil(signIn, Boolean, 2) : undefined;
  if (response) return response;
  throw errorAfterChange(error);
}
