import { isHybris } from '@/root';
import { ApiClientError } from './ApiClientError';
import { HttpStatusCode } from './HttpStatusCode';

/**
 * True when the back end refuses the password that a change of the account needs. Broadleaf has no fixed word for it.
 * Status 401 can't be about the token, which has been renewed by then.
 */
export const isWrongPassword = (error: unknown): boolean =>
  error instanceof ApiClientError &&
  (error.details.statusCode === HttpStatusCode.Unauthorized ||
    (isHybris
      ? error.details.errorType === 'PasswordMismatchError'
      : /password/i.test(error.details.description ?? '')));
