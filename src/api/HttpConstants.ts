/**
 * Collects HTTP statuses and the error and failure codes that back ends write in their answers.
 * ApiResponseHandler takes its statuses from HttpStatusCode.ts instead, which also has Gone.
 */
export const HttpStatusCode = {
  Ok: 200,
  NoContent: 204,
  MovedPermanently: 301,
  MovedTemporarily: 302,
  BadRequest: 400,
  Unauthorized: 401,
  Forbidden: 403,
  NotFound: 404,
  RequestTimeout: 408,
  TooManyRequests: 429,
  InternalServerError: 500,
} as const;

export const CART_ERROR = { STALE_CART_ERROR: 'STALE_CART_ERROR' } as const;

/**
 * Compare with the values, not the keys: PAYMENT_3DS_VERIFICATION stands for
 * 'PAYMENT_REQUIRES_3DS_VERIFICATION'.
 */
export const PAYMENT_FAILURE_TYPE = {
  PAYMENT_3DS_VERIFICATION: 'PAYMENT_REQUIRES_3DS_VERIFICATION',
  COD_THRESHOLD_EXCEEDED: 'COD_THRESHOLD_EXCEEDED',
  FAILED_INVENTORY_CHECK: 'FAILED_INVENTORY_CHECK',
  PENDING: 'PENDING',
  REQUESTED: 'REQUESTED',
} as const;

export const AUTH_TOKEN_ERROR_TYPE = { GUEST_TOKEN_INVALID: 'GUEST_TOKEN_INVALID' } as const;
