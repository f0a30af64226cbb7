import { AxiosError, type AxiosResponse } from 'axios';
import { LayoutDirection } from '@/platform/LayoutDirection';
import { isHybris } from '@/root';
import { Logger } from '@/utils/Logger';
import type { CallConfig, Expected } from './ApiClient';
import { ApiClientError } from './ApiClientError';
import { callFacts, errorEntries, failureFacts } from './callFacts';
import {
  DEFAULT_ERROR_MESSAGE,
  DEFAULT_ERROR_MESSAGE_AR,
  HttpStatusCode,
  NO_INTERNET_ERROR_MESSAGE,
  NO_INTERNET_ERROR_MESSAGE_AR,
} from './HttpConstants';
import { isOffline } from './isOffline';
import { markAppStateChanged } from './markAppStateChanged';
import { apiReports, reportApiFailure } from './reportApiFailure';
import { responseHeader } from './responseHeader';

const contentType = (response: AxiosResponse): string => responseHeader(response, 'content-type');

const isJsonResponse = (response: AxiosResponse): boolean =>
  contentType(response).includes('application/json') && typeof response.data === 'object';

const offlineMessage = (): string =>
  LayoutDirection.isRTL ? NO_INTERNET_ERROR_MESSAGE_AR : NO_INTERNET_ERROR_MESSAGE;

const defaultMessage = (): string =>
  isHybris && LayoutDirection.isRTL ? DEFAULT_ERROR_MESSAGE_AR : DEFAULT_ERROR_MESSAGE;

function hasExpectedBody({ data, status }: AxiosResponse, expected: Expected): boolean {
  if (expected === 'nothing') return true;
  if (expected === 'list') return Array.isArray(data);
  if (expected === 'record' && status === HttpStatusCode.NoContent) return true;
  if (typeof data !== 'object' || data === null) return false;
  return expected === 'record' || expected.every((name) => (data[name] ?? null) !== null);
}

/** The reason why a response does not answer its call; empty when it does. */
function problemOf(response: AxiosResponse): string {
  const type = contentType(response);
  // A network that wants a sign-in first answers every call with its own page.
  if (type.includes('text/html')) return 'A web page came in place of an answer';
  const isUnreadable = typeof response.data === 'string' && /^\s*[[{]/.test(response.data);
  if (type.includes('application/json') && isUnreadable) return 'The answer is cut off';
  const { method, options } = response.config as CallConfig;
  const expected = options?.expects ?? (method === 'get' ? 'record' : 'nothing');
  return hasExpectedBody(response, expected) ? '' : 'The answer lacks what the call expects';
}

/** Turns an HTTP answer into its body and a failure into an ApiClientError. */
export const ApiResponseHandler = {
  readBody(response: AxiosResponse): unknown {
    const facts = callFacts(response.config);
    const problem = problemOf(response);
    if (problem) {
      Logger.warn(problem, facts);
      const error = new ApiClientError(defaultMessage(), {
        message: DEFAULT_ERROR_MESSAGE,
        statusCode: 0,
        original: response.data,
      });
      error.apiError = { ...facts, status: response.status, errorTypes: [] };
      reportApiFailure(error);
      throw error;
    }
    if (!isHybris) markAppStateChanged(facts.apiName);
    if (response.data) {
      if (!isJsonResponse(response)) Logger.warn('Response is not a JSON.', facts);
      return response.data;
    }
    if (response.status !== HttpStatusCode.NoContent) Logger.warn('Empty response body.', facts);
    return {};
  },

  /** Without a connection, nothing is reported. */
  toReportedError(failure: unknown): ApiClientError {
    const apiError = failureFacts(failure);
    Logger.warn('A call failed', apiError);
    const { code, config, response } = failure as Partial<AxiosError>;
    if (!apiError.status && isOffline()) {
      // A call that was sent before the connection broke may have worked.
      const statusCode = config && 0;
      return new ApiClientError(offlineMessage(), { message: NO_INTERNET_ERROR_MESSAGE, statusCode });
    }
    if (response && !isJsonResponse(response)) {
      apiReports.send({ kind: 'apiError', apiError, message: 'Response is not a JSON. Response content' });
    }
    const message = defaultMessage();
    const body = response?.data;
    const error = new ApiClientError(message, {
      statusCode: apiError.status,
      isTimeOut: code === AxiosError.ETIMEDOUT,
      message,
      description: body ? JSON.stringify(body) : '',
      errors: errorEntries(body),
      original: body,
    });
    error.apiError = apiError;
    reportApiFailure(error);
    return error;
  },
};
