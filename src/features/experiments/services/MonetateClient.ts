import { ApiClient, type CallConfig } from '@/api/ApiClient';
import { CommonInterceptor } from '@/api/interceptors/CommonInterceptor';
import { isOffline } from '@/api/isOffline';
import { BuildConfig } from '@/platform/BuildConfig';

export const REQUEST_TIMEOUT = 10_000;

/** Measures the calls and adds nothing to them, so that the engine gets no data beyond the body. */
class MonetateApiInterceptor extends CommonInterceptor {
  protected override async prepare(config: CallConfig): Promise<CallConfig> {
    return isOffline() ? Promise.reject({}) : config;
  }
}

let held: ApiClient | undefined;

export const MonetateClient = {
  get instance(): ApiClient {
    held ??= new ApiClient({
      baseUrl: `${BuildConfig.MONETATE_BASE_URL}/api/engine/v1/decide/varnel`,
      requestTimeout: REQUEST_TIMEOUT,
      interceptor: new MonetateApiInterceptor(),
      useDefaultHandler: true,
    });
    return held;
  },
};
