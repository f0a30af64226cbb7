import { ApiClient } from '@/api/ApiClient';
import { BuildConfig } from '@/platform/BuildConfig';
import { PerformanceApiInterceptor } from './PerformanceApiInterceptor';

const REQUEST_TIMEOUT = 10_000;

const interceptor = new PerformanceApiInterceptor();

/** The default error handler is left out: it would report every report that fails. */
const build = (baseUrl: string): ApiClient =>
  new ApiClient({ baseUrl, requestTimeout: REQUEST_TIMEOUT, interceptor });

let held: ApiClient | undefined;

/** The client of the performance log. */
export const PerformanceAPIClient = {
  get instance(): ApiClient {
    return held ?? PerformanceAPIClient.initialize();
  },
  initialize(): ApiClient {
    held = build(`${BuildConfig.PERFORMANCE_BASE_URL}/ae/en/`);
    return held;
  },
  updateClient(baseUrl: string): void {
    held = build(baseUrl);
  },
};
