import { AxiosError, type AxiosResponse } from 'axios';
import { I18nService } from '@/i18n/I18nService';
import { isHybris } from '@/root';
import { Logger } from '@/utils/Logger';
import { listIn } from '@/utils/listIn';
import type { CallConfig, Expected, RequestConfig, RequestOptions } from './ApiClient';
import { ApiClientError, MESSAGE_FOR_LOG } from './ApiClientError';
import { callFacts, errorEntries, failureFacts } from './callFacts';
import { HttpStatusCode } from './HttpStatusCode';
import { isMissing } from './isMissing';
import { isOffline } from './isOffline';
import { isRefused } from './isRefused';
import { markAppStateChanged } from './markAppStateChanged';
import { apiReports, reportApiFailure } from './reportApiFailure';
import { responseHeader } from './responseHeader';
import { unifyResponse } from './unifyTypes';

const contentType = (response: AxiosResponse): string => responseHeader(response, 'content-type');

const isJsonResponse = (response: AxiosResponse): boolean =>
  contentType(response).includes('application/json') && typeof response.data === 'object';

const defaultMessage = (): string => (isHybris ? I18nService.t('common:backEndFailed') : MESSAGE_FOR_LOG);

/** What stands for none of what a call asks for. */
export const noneOf = ({ expects }: RequestOptions): object => (expects === 'list' ? [] : {});

/** True when a missing thing answers the call: there may be none, or another phone or a lost call has deleted it. */
export const isAnsweredByNone = ({ method, options }: RequestConfig, error: unknown): boolean =>
  Boolean(options?.mayBeNone || (method === 'delete' && options?.isRepeatable)) && isMissing(error);

/** The part of a body that its call expects; undefined when that is missing. */
function findExpected({ data, status, config }: AxiosResponse, expected: Expected): unknown {
  if (expected === 'nothing') return data || {};
  if (expected === 'list') return listIn(Object(data));
  // Many services have no more to say of a change that they have made.
  const mayBeEmpty = config.method !== 'get' || status === HttpStatusCode.NoContent;
  if (expected === 'record' && mayBeEmpty && !data) return {};
  if (typeof data !== 'object' || data === null) return undefined;
  const hasOneOf = (names: string) => names.split('|').some((name) => (data[name] ?? '') !== '');
  return expected === 'record' || expected.every(hasOneOf) ? data : undefined;
}

/** What the call asked for, or the reason why the response does not answer it. */
function readExpected(response: AxiosResponse): { body?: unknown; problem?: string } {
  const { data } = response;
  const type = contentType(response);
  // A network that wants a sign-in first answers every call with its own page.
  if (type.includes('text/html')) return { problem: 'A web page came in place of an answer' };
  const isUnreadable = typeof data === 'string' && /^\s*[[{]/.test(data);
  if (type.includes('application/json') && isUnreadable) return { problem: 'The answer is cut off' };
  const { method, options = {} } = response.config as CallConfig;
  const expected = options.expects ?? (method === 'get' ? 'record' : 'nothing');
  const body = findExpected(response, expected);
  if (body !== undefined) return { body };
  // Records leave out empty lists.
  const isNone =
    options.mayBeNone === true || (options.mayBeNone && expected === 'list' && Object(data) === data);
  if (isNone && !isRefused(data)) return { body: noneOf(options) };
  return { problem: 'The answer lacks what the call expects' };
}

function createError(data: unknown, statusCode: number, isTimeOut = false): ApiClientError {
  const message = defaultMessage();
  const body = unifyResponse(data);
  const description = body ? JSON.stringify(body) : '';
  const errors = errorEntries(body);
  return new ApiClientError(message, { statusCode, isTimeOut, message, description, errors, original: body });
}

/** Turns an HTTP answer into its body and a failure into an ApiClientError. */
export const ApiResponseHandler = {
  readBody(response: AxiosResponse): unknown {
    const facts = callFacts(response.config);
    const { body, problem } = readExpected(response);
    if (problem) {
      Logger.warn(problem, facts);
      const message = defaultMessage();
      const error = new ApiClientError(message, { message, statusCode: 0, original: response.data });
      error.apiError = { ...facts, status: response.status, errorTypes: [] };
      reportApiFailure(error);
      throw error;
    }
    if (!isHybris) markAppStateChanged(facts);
    if (response.data && !isJsonResponse(response)) Logger.warn('Response is not a JSON.', facts);
    if (!response.data && response.status !== HttpStatusCode.NoContent)
      Logger.warn('Empty response body.', facts);
    return body;
  },

  /** The same error as after status 400, if a successful response refuses the change. */
  findRefusal({ config, data }: AxiosResponse): ApiClientError | undefined {
    const { method, options = {} } = config as CallConfig;
    // In the answer to an order, a `failureType` may ask for the next step of the payment.
    const { mayRefuse = method !== 'get' && !data?.failureType } = options;
    if (!mayRefuse || !isRefused(data)) return undefined;
    const { error, message, errorCode, error_code = errorCode } = data;
    const entry = error?.message ? error : { message: message ?? error_code ?? error };
    const errors = data.errors?.length ? data.errors : [entry];
    return createError({ ...data, errors }, HttpStatusCode.BadRequest);
  },

  /** Reports the failure, unless the phone has no connection or the answer is that there is none. */
  toReportedError(failure: unknown): ApiClientError {
    const apiError = failureFacts(failure);
    Logger.warn('A call failed', apiError);
    const { code, config, response } = failure as Partial<AxiosError>;
    if (!apiError.status && isOffline()) {
      // A call that was sent before the connection broke may have worked.
      const statusCode = config && 0;
      const message = I18nService.t('common:noConnection');
      return new ApiClientError(message, { message, statusCode });
    }
    const error = createError(response?.data, apiError.status, code === AxiosError.ETIMEDOUT);
    error.apiError = apiError;
    if (config && isAnsweredByNone(config, error)) return error;
    if (response && !isJsonResponse(response)) {
      apiReports.send({ kind: 'apiError', apiError, message: 'Response is not a JSON. Response content' });
    }
    reportApiFailure(error);
    return error;
  },
};
