import { isHybris } from '@/root';
import { ApiClientError } from './ApiClientError';

/** True when the back end refuses the password that a change of the account needs. Broadleaf has no fixed word for it. */
export const isWrongPassword = (error: unknown): boolean =>
  error instanceof ApiClientError &&
  (isHybris
    ? error.details.errorType === 'PasswordMismatchError'
    : /password/i.test(error.details.description ?? ''));
