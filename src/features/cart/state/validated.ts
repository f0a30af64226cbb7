import { ApiClientError } from '@/api/ApiClientError';
import { HybrisUtils } from '@/api/HybrisUtils';

interface Checked {
  cart?: object;
  cartValidationResponse?: { globalErrors?: { statusCode?: string; params?: string[] }[] };
}

/** The back end's objections to going on with the cart, in the form for the request's caller. */
export function validated(details: Checked) {
  const [problem] = details.cartValidationResponse?.globalErrors ?? [];
  const errorStatusCode = problem?.statusCode ?? '';
  const { params = [] } = problem ?? {};
  return { status: !errorStatusCode, message: errorStatusCode || 'success', errorStatusCode, params };
}

/** Data that allows the payment to begin. Other data is dropped, and the shopper sees the reason. */
export function accepted<Details extends object>(details: Details): Details {
  const { status, message } = validated(details as Checked);
  if (!status) throw new ApiClientError(HybrisUtils.apiErrorMessage(message));
  return details;
}
