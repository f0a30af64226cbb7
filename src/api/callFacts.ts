import { isAxiosError } from 'axios';
import type { CallConfig } from './ApiClient';
import type { BackEndErrorEntry } from './ApiClientError';
import { TRACE_ID_HEADER } from './HeaderConstants';

/** Facts of a call that logs and reports may hold: nothing of its query, its headers and its bodies. */
interface CallFacts {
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
  /** How a payment failed. */
  failureType?: string;
}

/**
 * Some paths carry a token, a code or an e-mail address, and many the number of a shopper, an order or a basket: with
 * its guid anybody opens a guest's.
 */
const SECRET_SEGMENT =
  /((?:token|otp)\/)[^/]+|((?:carts?|customers|users|orders)\/)[^/]*\d[^/]*|[^/]+(?:@|%40)[^/]+/gi;

export const publicAddress = (address = ''): string =>
  address.split(/[?#]/)[0].replace(SECRET_SEGMENT, (_, secret = '', number = '') => `${secret}${number}…`);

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
