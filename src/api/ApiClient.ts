import axios, { type AxiosRequestConfig, type AxiosResponse, type InternalAxiosRequestConfig } from 'axios';
import type { ApiClientError } from './ApiClientError';
import { ApiResponseHandler } from './ApiResponseHandler';
import { currentShopper } from './currentShopper';
import { isUnanswered } from './isUnanswered';
import { reportTime } from './responseTimes';
import { withoutGaps } from './withoutGaps';

/**
 * What an answer must bring, or it is a failure: some fields, a list, or any record or list. "record" also takes a
 * 204, by which a back end says that there is none.
 */
export type Promised = readonly string[] | 'list' | 'record' | 'nothing';

export interface RequestOptions {
  /** Names the call in reports. */
  apiName?: string;
  timeout?: number;
  headers?: Record<string, string>;
  /** Whatever is read must have content, unless this says otherwise; to a change any answer will do. */
  promises?: Promised;
  /** Twice does the same as once, so the call is sent again when its answer was lost. */
  isRepeatable?: boolean;
}

interface CallNotes {
  options?: RequestOptions;
  startedAt?: number;
  /** True once the call was sent again after a token refresh. */
  _retry?: boolean;
  /** The shopper who asked; empty for a guest. */
  shopper?: string;
}

export type RequestConfig = AxiosRequestConfig & CallNotes;
/** A request on its way, as interceptors see it. */
export type CallConfig = InternalAxiosRequestConfig & CallNotes;

/** A back end's rules for its calls, which are also timed. */
export interface Interceptor {
  prepare(config: CallConfig, client: ApiClient): Promise<CallConfig>;
  receive?(response: AxiosResponse, client: ApiClient): void;
  /** Gives another answer in place of a failure, or fails with it. */
  recover?(failure: unknown, client: ApiClient): Promise<AxiosResponse>;
}

interface ApiClientSettings {
  /** Read at each call: another configuration may name another host. */
  baseUrl: () => string;
  /** Milliseconds. */
  timeout?: () => number;
  interceptor?: Interceptor;
  /** Finds better words for a failure. */
  wordFailure?: (failure: ApiClientError) => ApiClientError;
}

const TIMEOUT = 10_000;

let transport: AxiosRequestConfig = {};

/** Sends every client's calls through another fetch function than the platform's own way. */
export const sendThrough = (fetch: typeof globalThis.fetch | undefined): void => {
  transport = fetch ? { adapter: 'fetch', env: { fetch } } : {};
};

export class ApiClient {
  private readonly http = axios.create({ transitional: { clarifyTimeoutError: true } });
  private readonly settings: ApiClientSettings;

  constructor(settings: ApiClientSettings) {
    this.settings = settings;
    const { interceptor } = settings;
    if (!interceptor) return;
    this.http.interceptors.request.use((config: CallConfig) => {
      config.startedAt = Date.now();
      return interceptor.prepare(config, this);
    });
    this.http.interceptors.response.use(
      (response) => {
        reportTime(response);
        interceptor.receive?.(response, this);
        return response;
      },
      (failure) => {
        reportTime(failure);
        if (!interceptor.recover) throw failure;
        return interceptor.recover(failure, this);
      },
    );
  }

  get baseUrl(): string {
    return this.settings.baseUrl();
  }

  /** The bare exchange: its failures are not yet ApiClientErrors, and nobody is told of them. */
  send(config: RequestConfig): Promise<AxiosResponse> {
    const { timeout = () => TIMEOUT } = this.settings;
    return this.http.request({
      ...config,
      baseURL: this.baseUrl,
      timeout: config.options?.timeout ?? config.timeout ?? timeout(),
      ...transport,
    });
  }

  /** Resolves to the whole response, whatever its body is. */
  async call<Body = unknown>(config: RequestConfig): Promise<AxiosResponse<Body>> {
    const { options } = config;
    try {
      return await this.send({ ...config, headers: { ...options?.headers, ...config.headers } });
    } catch (failure) {
      const error = ApiResponseHandler.error(failure);
      throw this.settings.wordFailure?.(error) ?? error;
    }
  }

  /** Resolves to the body. A web page or half a body counts as a failure; use `call` for those. */
  async request<Body = unknown>(config: RequestConfig, options?: RequestOptions): Promise<Body> {
    const asked = { ...config, shopper: currentShopper.current()?.() };
    try {
      return await this.bodyOf(asked, options);
    } catch (error) {
      if (!options?.isRepeatable || !isUnanswered(error)) throw error;
      return this.bodyOf(asked, options);
    }
  }

  private async bodyOf<Body>(config: RequestConfig, options?: RequestOptions): Promise<Body> {
    const response = await this.call({ ...config, options: { ...config.options, ...options } });
    return withoutGaps(ApiResponseHandler.success(response)) as Body;
  }

  get<Body = unknown>(url: string, params?: object, options?: RequestOptions): Promise<Body> {
    return this.request({ url, method: 'get', params }, options);
  }

  post<Body = unknown>(
    url: string,
    data?: unknown,
    params?: object,
    options?: RequestOptions,
  ): Promise<Body> {
    return this.request({ url, method: 'post', data, params }, options);
  }

  put<Body = unknown>(url: string, data?: unknown, params?: object, options?: RequestOptions): Promise<Body> {
    return this.request({ url, method: 'put', data, params }, options);
  }

  patch<Body = unknown>(
    url: string,
    data?: unknown,
    params?: object,
    options?: RequestOptions,
  ): Promise<Body> {
    return this.request({ url, method: 'patch', data, params }, options);
  }

  delete<Body = unknown>(url: string, params?: object, options?: RequestOptions): Promise<Body> {
    return this.request({ url, method: 'delete', params }, options);
  }
}
