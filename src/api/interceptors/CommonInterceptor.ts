import type { AxiosResponse } from 'axios';
import { channel } from '@/utils/channel';
import type { ApiClient, CallConfig, Interceptor } from '../ApiClient';
import { publicAddress } from '../callFacts';

export interface ResponseTime {
  apiName: string;
  endPoint: string;
  /** Milliseconds, or -1 when the start is not known. */
  duration: number;
  /** 0 when no answer came. */
  httpCode: number;
}

/** Durations of calls, for performance reports. */
export const responseTimes = channel<ResponseTime>('response times');

const responseTime = (outcome: unknown): ResponseTime | undefined => {
  const { config, status, response } = outcome as Partial<AxiosResponse> & { response?: AxiosResponse };
  if (!config) return undefined;
  const { url, baseURL, metadata, options } = config as CallConfig;
  return {
    apiName: options?.apiName ?? '',
    endPoint: publicAddress(url || baseURL),
    duration: metadata ? Date.now() - metadata.requestStartTime : -1,
    httpCode: response?.status ?? status ?? 0,
  };
};

/** Times every call. */
export class CommonInterceptor implements Interceptor {
  addDurationMetaData(config: CallConfig): CallConfig {
    config.metadata = { requestStartTime: Date.now() };
    return config;
  }

  trackRequestDuration(outcome: unknown): void {
    const time = responseTime(outcome);
    if (time) responseTimes.send(time);
  }

  request(client: ApiClient): ReturnType<Interceptor['request']> {
    return {
      onFulfilled: async (config) => this.prepare(this.addDurationMetaData(config), client),
      onRejected: (failure) => Promise.reject(failure),
    };
  }

  response(client: ApiClient): ReturnType<Interceptor['response']> {
    return {
      onFulfilled: async (response) => {
        this.trackRequestDuration(response);
        this.receive(response, client);
        return response;
      },
      onRejected: async (failure) => {
        this.trackRequestDuration(failure);
        return this.recover(failure, client);
      },
    };
  }

  protected async prepare(config: CallConfig, _client: ApiClient): Promise<CallConfig> {
    return config;
  }

  protected receive(_response: AxiosResponse, _client: ApiClient): void {}

  /** Gives another answer in place of a failure, or fails with it. */
  protected recover(failure: unknown, _client: ApiClient): Promise<AxiosResponse> {
    return Promise.reject(failure);
  }
}
