import { ApiClientError } from '@/api/ApiClientError';
import { apiErrorMessage } from '@/api/apiErrorMessage';
import { readValidation } from '../models/CartValidation';

/** The back end's first error about the cart, in the form for the request's caller. */
export function readRequestResult(details: object) {
  const validation = readValidation(details);
  const errorStatusCode = validation.globalErrors[0]?.statusCode ?? '';
  return { status: !errorStatusCode, message: errorStatusCode || 'success', errorStatusCode, validation };
}

/** Returns data that allows the payment to begin, or throws the reason for the shopper. */
export function throwIfCartRefused<Details extends object>(details: Details): Details {
  const { status, message } = readRequestResult(details);
  if (!status) throw new ApiClientError(apiErrorMessage(message));
  return details;
}
