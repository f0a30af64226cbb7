import type { CallConfig, Interceptor } from '@/api/ApiClient';
import { CODEPUSH_HEADER, PLATFORM_HEADER, TRACE_ID_HEADER, VERSION_HEADER } from '@/api/HeaderConstants';
import { isOffline } from '@/api/isOffline';
import { TraceIDUtils } from '@/api/TraceIDUtils';
import { DeviceUtils } from '@/utils/DeviceUtils';

/** Says which build reports. Its own calls are not timed: that would have no end. */
export class PerformanceApiInterceptor implements Interceptor {
  async addPlatformIdentificationHeaders(config: CallConfig): Promise<CallConfig> {
    const version = DeviceUtils.getAppVersionRaw();
    if (version) config.headers.set(VERSION_HEADER, version);
    config.headers.set(CODEPUSH_HEADER, DeviceUtils.codeBundleId);
    config.headers.set(PLATFORM_HEADER, DeviceUtils.getPlatformIdentity());
    config.headers.set(TRACE_ID_HEADER, await TraceIDUtils.getTraceId());
    return config;
  }

  request(): ReturnType<Interceptor['request']> {
    return {
      onFulfilled: async (config) =>
        isOffline() ? Promise.reject({}) : this.addPlatformIdentificationHeaders(config),
      onRejected: (failure) => Promise.reject(failure),
    };
  }

  response(): ReturnType<Interceptor['response']> {
    return {
      onFulfilled: async (response) => response,
      onRejected: (failure) => Promise.reject(failure),
    };
  }
}
