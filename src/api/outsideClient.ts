import { ApiClient } from './ApiClient';

/**
 * A client for hosts other than the commerce back end: content, search, maps. It sends no data about the shopper, and
 * fails with the same ApiClientError.
 */
export const outsideClient = (baseUrl: string, requestTimeout = 10_000): ApiClient =>
  new ApiClient({ baseUrl, requestTimeout, useDefaultHandler: true });

/** Keeps its client until the configuration names another host. */
export function heldClient(): (host: string) => ApiClient {
  let held: ApiClient | undefined;
  return (host) => {
    if (held?.baseUrl !== host) held = outsideClient(host);
    return held as ApiClient;
  };
}
