import { ApiClient } from '@/api/ApiClient';
import { isOffline } from '@/api/isOffline';
import { BuildConfig } from '@/platform/BuildConfig';

/** Adds nothing to the calls, so that the engine gets no data beyond the body. */
export const MonetateClient = new ApiClient({
  baseUrl: () => `${BuildConfig.MONETATE_BASE_URL}/api/engine/v1/decide/varnel`,
  interceptor: { prepare: async (config) => (isOffline() ? Promise.reject({}) : config) },
});
