import { isUnanswered } from '@/api/classifyFailure';
import { errorAfterChange } from '@/api/errorAfterChange';
import { pollUntil } from '@/utils/pollUntil';
import { guardSession } from './sessionChanges';

/** Creates an account. When the response is lost, the account may exist, and its password then opens it. */
export async function registerOnce<Response>(
  register: () => Promise<Response>,
  signIn: () => Promise<Response>,
): Promise<Response> {
  const throwIfChanged = guardSession();
  try {
    return await register();
  } catch (error) {
    const response = isUnanswered(error) && (await pollUntil(signIn, Boolean));
    throwIfChanged();
    if (response) return response;
    throw errorAfterChange(error);
  }
}
