/**
 * Names HTTP statuses; ApiResponseHandler accepts an empty GET answer only with NoContent, and
 * gives refusals in successful responses BadRequest.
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
  Gone: 410,
  TooManyRequests: 429,
  InternalServerError: 500,
} as const;
