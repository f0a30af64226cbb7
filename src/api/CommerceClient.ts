import { ApiClient } from './ApiClient';
import { signInSession } from './AuthHelper';
import { defaultBaseUrl, interceptor } from './commerceBackEnd';
import { HybrisResponseHandler } from './HybrisResponseHandler';

const REQUEST_TIMEOUT = 10_000;

const build = (baseUrl?: string): ApiClient =>
  new ApiClient({
    baseUrl: baseUrl || defaultBaseUrl(),
    requestTimeout: REQUEST_TIMEOUT,
    responseHandler: HybrisResponseHandler,
    interceptor,
    useDefaultHandler: true,
    authHelper: signInSession.current,
  });

let held: ApiClient | undefined;

/** Holds the one client of the commerce back end. Read `instance` at each call: it may be replaced. */
export const CommerceClient = {
  get instance(): ApiClient {
    held ??= build();
    return held;
  },
  set instance(client: ApiClient) {
    held = client;
  },
  initialize(): ApiClient {
    held = build();
    return held;
  },
  /** Replaces the client, for the given host or the configured one. */
  updateClient(baseUrl?: string): void {
    held = build(baseUrl);
  },
};
