import axios, {
  type AxiosInstance,
  type AxiosRequestConfig,
  type AxiosResponse,
  type InternalAxiosRequestConfig,
} from 'axios';
import { ApiResponseHandler } from './ApiResponseHandler';
import type { AuthHelper } from './AuthHelper';
import { isUnanswered } from './isUnanswered';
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
  metadata?: { requestStartTime: number };
  /** True once the call was sent again after a token refresh. */
  _retry?: boolean;
  /** The shopper who asked; undefined for a guest. */
  shopper?: string;
}

export type RequestConfig = AxiosRequestConfig & CallNotes;
/** A request on its way, as interceptors see it. */
export type CallConfig = InternalAxiosRequestConfig & CallNotes;

export interface ResponseHandler {
  success(body: unknown): unknown;
  error(failure: unknown): unknown;
}

export interface Interceptor {
  request(client: ApiClient): {
    onFulfilled(config: CallConfig): Promise<CallConfig>;
    onRejected(failure: unknown): unknown;
  };
  response(client: ApiClient): {
    onFulfilled(response: AxiosResponse): Promise<AxiosResponse>;
    onRejected(failure: unknown): Promise<AxiosResponse>;
  };
}

interface ApiClientSettings {
  baseUrl: string;
  requestTimeout: number;
  /** Sent with every call. */
  headers?: Record<string, string>;
  interceptor?: Interceptor;
  /** Turns answers into bodies and failures into ApiClientErrors before the response handler sees them. */
  useDefaultHandler?: boolean;
  responseHandler?: ResponseHandler;
  /** The session whose token the interceptor adds. */
  authHelper?: (client: ApiClient) => AuthHelper | undefined;
}

let transport: AxiosRequestConfig = {};

/** Sends every client's calls through another fetch function than the platform's own way. */
export const sendThrough = (fetch: typeof globalThis.fetch | undefined): void => {
  transport = fetch ? { adapter: 'fetch', env: { fetch } } : {};
};

export class ApiClient {
  readonly baseUrl: string;
  private readonly http: AxiosInstance;
  private readonly settings: ApiClientSettings;

  constructor(settings: ApiClientSettings) {
    this.settings = settings;
    this.baseUrl = settings.baseUrl;
    const { baseUrl, requestTimeout, headers, interceptor } = settings;
    this.http = axios.create({ baseURL: baseUrl, timeout: requestTimeout, headers });
    if (!interceptor) return;
    const request = interceptor.request(this);
    const response = interceptor.response(this);
    this.http.interceptors.request.use(request.onFulfilled, request.onRejected);
    this.http.interceptors.response.use(response.onFulfilled, response.onRejected);
  }

  getAuthHelper(): AuthHelper | undefined {
    return this.settings.authHelper?.(this);
  }

  /** The bare exchange, for interceptors: its failures are not yet ApiClientErrors. */
  send(config: RequestConfig): Promise<AxiosResponse> {
    return this.http.request({ ...config, ...transport });
  }

  /** Resolves to the whole response, whatever its body is. */
  async call<Body = unknown>(config: RequestConfig): Promise<AxiosResponse<Body>> {
    const { options } = config;
    try {
      return await this.send({
        ...config,
        ...(options?.timeout !== undefined && { timeout: options.timeout }),
        headers: { ...options?.headers, ...config.headers },
      });
    } catch (failure) {
      throw this.errorOf(failure);
    }
  }

  /** Resolves to the body. A web page or half a body counts as a failure; use `call` for those. */
  async request<Body = unknown>(config: RequestConfig, options?: RequestOptions): Promise<Body> {
    try {
      return await this.bodyOf(config, options);
    } catch (error) {
      if (!options?.isRepeatable || !isUnanswered(error)) throw error;
      return this.bodyOf(config, options);
    }
  }

  private async bodyOf<Body>(config: RequestConfig, options?: RequestOptions): Promise<Body> {
    const { responseHandler, useDefaultHandler } = this.settings;
    const response = await this.call({ ...config, options: { ...config.options, ...options } });
    const body = withoutGaps(useDefaultHandler ? ApiResponseHandler.success(response) : response.data);
    return (responseHandler ? responseHandler.success(body) : body) as Body;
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

  private errorOf(failure: unknown): unknown {
    const { responseHandler, useDefaultHandler } = this.settings;
    const error = useDefaultHandler ? ApiResponseHandler.error(failure) : failure;
    return responseHandler ? responseHandler.error(error) : error;
  }
}
