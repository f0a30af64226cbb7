import { ApiClientError } from './ApiClientError';
import { apiErrorMessage } from './apiErrorMessage';
import { HttpStatusCode } from './HttpStatusCode';

/** Their messages say nothing to shoppers. */
const INTERNAL_ERROR_TYPES = [
  'IllegalStateError',
  'ModelRemovalError',
  'NullPointerError',
  'JaloObjectNoLongerValidError',
  'YNoSuchEntityError',
  'ModelSavingError',
  'NumberFormatError',
];

/** Gives a failure the message for its first back-end error. */
export function withErrorMessage(failure: ApiClientError): ApiClientError {
  const { details } = failure;
  const [firstError] = details.errors ?? [];
  if (!firstError) return failure;
  const { type = '', message: code } = firstError;
  const isMeaningless =
    details.statusCode === HttpStatusCode.BadRequest && INTERNAL_ERROR_TYPES.includes(type);
  const message = apiErrorMessage(isMeaningless ? '' : code) || details.message;
  const error = new ApiClientError(message, { ...details, message, errorType: type });
  error.apiError = failure.apiError;
  return error;
}
