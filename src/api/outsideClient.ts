import { ApiClient } from './ApiClient';

/**
 * A client for hosts other than the commerce back end: content, search, maps. It sends no data about the shopper, and
 * fails with the same ApiClientError.
 */
export const outsideClient = (baseUrl: string, timeout?: number): ApiClient =>
  new ApiClient({ baseUrl: () => baseUrl, timeout: () => timeout });
