import { isAxiosError } from 'axios';
import type { CallConfig } from './ApiClient';
import type { BackEndErrorEntry } from './ApiClientError';
import { TRACE_ID_HEADER } from './HeaderConstants';

/** Facts of a call for logs and reports: nothing of its query, headers or bodies. */
export interface CallFacts {
  /** Three parts: back end, service, call. */
  apiName: string;
  method: string;
  path: string;
  traceId: string;
}

export interface FailureFacts extends CallFacts {
  /** 0 when no answer came. */
  status: number;
  errorTypes: string[];
  /** Kind of the failed payment. */
  failureType?: string;
}

/**
 * Paths may hold a token, an e-mail address, or the number of a shopper, an order, a basket or a home. Only numbers of
 * API versions and products are public.
 */
const SECRET_SEGMENT =
  /(?<=(?:token|otp)\/)[^/]+|(?<=[^/]\/)(?<!products\/)(?!v\d\/)[^/]*(?:\d|@|%40)[^/]*/gi;

export const publicAddress = (address = ''): string => address.split(/[?#]/)[0].replace(SECRET_SEGMENT, '…');

export function callFacts(config: Partial<CallConfig> = {}): CallFacts {
  const { url = '', baseURL = '', method = 'get', options, headers } = config;
  const path = baseURL && url.startsWith(baseURL) ? url.slice(baseURL.length) : url;
  return {
    apiName: options?.apiName ?? '',
    method: method.toUpperCase(),
    path: publicAddress(path),
    traceId: String(headers?.[TRACE_ID_HEADER] ?? ''),
  };
}

interface ErrorBody {
  errors?: BackEndErrorEntry[];
  failureType?: string;
}

export const errorEntries = (body: unknown): BackEndErrorEntry[] => {
  const { errors } = (body ?? {}) as ErrorBody;
  return Array.isArray(errors) ? errors : [];
};

export function failureFacts(failure: unknown): FailureFacts {
  const { config, response } = isAxiosError<ErrorBody>(failure) ? failure : {};
  return {
    ...callFacts(config),
    status: response?.status ?? 0,
    errorTypes: errorEntries(response?.data).map(({ type = '' }) => type),
    failureType: response?.data?.failureType,
  };
}
