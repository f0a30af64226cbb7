import { ApiClientError } from './ApiClientError';
import { HybrisErrorTypes } from './ApiConstants';

/** True when the Hybris back end refuses the password that a change of the account needs. */
export const isWrongPassword = (error: unknown): boolean =>
  error instanceof ApiClientError && error.details.errorType === HybrisErrorTypes.PasswordMismatchError;
