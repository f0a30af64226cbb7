import { ApiClient } from './ApiClient';

/**
 * A client for a host that is not the commerce back end: content, search, maps. It sends nothing that tells
 * who the shopper is, and fails with the same ApiClientError.
 */
export const outsideClient = (baseUrl: string, requestTimeout = 10_000): ApiClient =>
  new ApiClient({ baseUrl, requestTimeout, useDefaultHandler: true });
