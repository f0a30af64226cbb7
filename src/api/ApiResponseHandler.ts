import type { AxiosResponse } from 'axios';
import { I18nService } from '@/i18n/I18nService';
import { isHybris } from '@/root';
import { Logger } from '@/utils/Logger';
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

/** A network that wants a sign-in first answers every call with its own page. */
const isPage = (response: AxiosResponse): boolean => contentType(response).includes('text/html');

const netInfoErrorMessage = (): string =>
  I18nService.isRTL ? NO_INTERNET_ERROR_MESSAGE_AR : NO_INTERNET_ERROR_MESSAGE;

const defaultErrorMessage = (): string =>
  isHybris && I18nService.isRTL ? DEFAULT_ERROR_MESSAGE_AR : DEFAULT_ERROR_MESSAGE;

/** Turns an HTTP answer into its body and a failure into an ApiClientError. */
export const ApiResponseHandler = {
  success(response: AxiosResponse): unknown {
    const facts = callFacts(response.config);
    if (isPage(response)) {
      Logger.warn('A web page came in place of an answer', facts);
      throw new ApiClientError(defaultErrorMessage(), {
        message: DEFAULT_ERROR_MESSAGE,
        statusCode: response.status,
      });
    }
    if (!isHybris) markAppStateChanged(facts.apiName);
    if (response.data) {
      if (!isJsonResponse(response)) Logger.warn('Response is not a JSON.', facts);
      return response.data;
    }
    if (response.status !== HttpStatusCode.NoContent) Logger.warn('Empty response body.', facts);
    return {};
  },

  error(failure: unknown): ApiClientError {
    const apiError = failureFacts(failure);
    Logger.warn('A call failed', apiError);
    if (!apiError.status && isOffline()) {
      return new ApiClientError(netInfoErrorMessage(), { message: NO_INTERNET_ERROR_MESSAGE });
    }
    const { response } = failure as { response?: AxiosResponse };
    if (response && !isJsonResponse(response)) {
      apiReports.send({ kind: 'apiError', apiError, message: 'Response is not a JSON. Response content' });
    }
    const message = defaultErrorMessage();
    const body = response?.data;
    const error = new ApiClientError(message, {
      statusCode: apiError.status,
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
