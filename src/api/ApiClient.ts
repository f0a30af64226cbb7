import axios, { type AxiosRequestConfig, type AxiosResponse, type InternalAxiosRequestConfig } from 'axios';
import type { ApiClientError } from './ApiClientError';
import { ApiResponseHandler, isAnsweredByNone, noneOf } from './ApiResponseHandler';
import { isUnanswered } from './classifyFailure';
import { currentShopper } from './currentShopper';
import { removeEmptyValues } from './removeEmptyValues';
import { reportResponseTime } from './responseTimes';

/**
 * What a response must contain to count as a success: these fields ("a|b" is either of two), a list, or any record or
 * list. "list" resolves to the list itself, also when it comes in a record. "record" also accepts a 204, which means that
 * there is none.
 */
export type Expected = readonly string[] | 'list' | 'record' | 'nothing';

export interface RequestOptions {
  /** Names the call in reports. */
  apiName?: string;
  timeout?: number;
  headers?: Record<string, string>;
  /** By default a GET must bring a "record", and any response will do for other calls. */
  expects?: Expected;
  /**
   * The service may have none: 404, `null`, an empty body or a missing list give an empty record or list. With "missing",
   * only 404 and a missing list do: an empty body may be a fault.
   */
  mayBeNone?: boolean | 'missing';
  /** A successful response may refuse what was asked for, and then fails the call. True by default, except for GETs. */
  mayRefuse?: boolean;
  /** Calling twice does the same as once, so the call is repeated when its response was lost. */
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
/** A request as interceptors get it. */
export type CallConfig = InternalAxiosRequestConfig & CallNotes;

/** A back end's rules for its calls. Only clients with an interceptor report response times. */
export interface Interceptor {
  prepare(config: CallConfig, client: ApiClient): Promise<CallConfig>;
  /** May give another answer in place of a response. */
  receive?(response: AxiosResponse, client: ApiClient): Promise<AxiosResponse> | undefined;
  /** Gives another answer in place of a failure, or fails with it. */
  recover?(failure: unknown, client: ApiClient): Promise<AxiosResponse>;
}

interface ApiClientSettings {
  /** Read at each call: another configuration may name another host. */
  baseUrl: () => string;
  /** Milliseconds; the usual ones when there is none. */
  timeout?: () => number | undefined;
  interceptor?: Interceptor;
  /** Gives a failure a better message. */
  withErrorMessage?: (failure: ApiClientError) => ApiClientError;
}

const TIMEOUT_MS = 10_000;

let transport: AxiosRequestConfig = {};

/** Makes every client use this fetch function instead of the platform's own HTTP. */
export const sendThrough = (fetch: typeof globalThis.fetch | undefined): void => {
  transport = fetch ? { adapter: 'fetch', env: { fetch } } : {};
};

export class ApiClient {
  // No service uses a token against forged requests, and looking for its cookie would delay each call in a browser.
  private readonly http = axios.create({ transitional: { clarifyTimeoutError: true }, xsrfCookieName: '' });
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
        reportResponseTime(response);
        return interceptor.receive?.(response, this) ?? response;
      },
      (failure) => {
        reportResponseTime(failure);
        if (!interceptor.recover) throw failure;
        return interceptor.recover(failure, this);
      },
    );
  }

  get baseUrl(): string {
    return this.settings.baseUrl();
  }

  /** Sends without further handling: failures are no ApiClientErrors yet, and aren't reported. */
  send(config: RequestConfig): Promise<AxiosResponse> {
    return this.http.request({
      ...config,
      baseURL: this.baseUrl,
      timeout: config.options?.timeout ?? config.timeout ?? (this.settings.timeout?.() || TIMEOUT_MS),
      ...transport,
    });
  }

  /** Resolves to the whole response, whatever its body is. */
  async call<Body = unknown>(config: RequestConfig): Promise<AxiosResponse<Body>> {
    const { options } = config;
    const { withErrorMessage = (error) => error } = this.settings;
    const headers = { ...options?.headers, ...config.headers };
    const response = await this.send({ ...config, headers }).catch((failure) => {
      throw withErrorMessage(ApiResponseHandler.toReportedError(failure));
    });
    const refusal = ApiResponseHandler.findRefusal(response);
    if (refusal) throw withErrorMessage(refusal);
    return response;
  }

  /** Resolves to the body. A web page or half a body counts as a failure; use `call` for those. */
  async request<Body = unknown>(config: RequestConfig, options?: RequestOptions): Promise<Body> {
    const ownedConfig = { ...config, options, shopper: currentShopper.current()?.() };
    const fetchBody = async () =>
      removeEmptyValues(ApiResponseHandler.readBody(await this.call(ownedConfig))) as Body;
    try {
      return await fetchBody().catch((error) => {
        if (!options?.isRepeatable || !isUnanswered(error)) throw error;
        return fetchBody();
      });
    } catch (error) {
      if (options && isAnsweredByNone(ownedConfig, error)) return noneOf(options) as Body;
      throw error;
    }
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

  patch<Body = unknown>(url: string, data?: unknown, options?: RequestOptions): Promise<Body> {
    return this.request({ url, method: 'patch', data }, options);
  }

  delete<Body = unknown>(url: string, params?: object, options?: RequestOptions): Promise<Body> {
    return this.request({ url, method: 'delete', params }, options);
  }
}
