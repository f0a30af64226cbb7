import type { AxiosResponse } from 'axios';
import { channel } from '@/utils/channel';
import type { CallConfig } from './ApiClient';
import { publicAddress } from './callFacts';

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

export function reportResponseTime(outcome: unknown): void {
  const { config, status, response } = outcome as Partial<AxiosResponse> & { response?: AxiosResponse };
  if (!config) return;
  const { url, baseURL, startedAt, options } = config as CallConfig;
  responseTimes.send({
    apiName: options?.apiName ?? '',
    endPoint: publicAddress(url || baseURL),
    duration: startedAt ? Date.now() - startedAt : -1,
    httpCode: response?.status ?? status ?? 0,
  });
}
