import { ApiClientError } from '@/api/ApiClientError';
import { ApiResponseHandler } from '@/api/ApiResponseHandler';
import { publicAddress } from '@/api/callFacts';
import { ContentTypeHeader } from '@/api/HeaderConstants';
import { isOffline } from '@/api/isOffline';
import { isOwnAddress } from '@/api/isOwnAddress';
import { urlEncode } from '@/api/urlEncode';
import { ConfigHelper } from '@/config/ConfigHelper';
import { I18nService } from '@/i18n/I18nService';
import { HttpExchange } from '@/platform/HttpExchange';
import type { HttpAnswer, HttpRequest } from '@/platform/HttpExchangeTypes';
import { Logger } from '@/utils/Logger';
import { withTimeout } from '@/utils/withTimeout';
import { guardSession } from '../services/sessionChanges';
import { AuthError, trackAuthError } from './AuthError';
import { completeLocation } from './authRedirects';
import { CookieManager } from './CookieManager';

/** Same time limit as for the shop's services. */
const TIMEOUT_MS = 10_000;

export const send = (request: HttpRequest): Promise<HttpAnswer> =>
  withTimeout(TIMEOUT_MS, HttpExchange.send(request));

/** The error for a call of which nobody knows what the server did. */
export const unansweredError = (statusCode = 0): ApiClientError =>
  new ApiClientError(I18nService.t('common:genericError'), { statusCode });

interface Options {
  /** Makes the call a POST. */
  form?: Record<string, string>;
  /** Sends the stored cookies. The first request of a sign-in has none. */
  withCookies?: boolean;
}

/** One request to the authorisation server. Its cookies never go to another host, not even after a redirect. */
export async function exchange(
  url: string,
  { form, withCookies = false }: Options = {},
): Promise<HttpAnswer> {
  if (isOffline()) throw ApiResponseHandler.toReportedError({});
  const isHome = isOwnAddress(url, ConfigHelper.getEnvSpecificAppHostName());
  const cookie = withCookies && isHome ? CookieManager.getCookieHeader() : '';
  const throwIfChanged = guardSession();
  let answer: HttpAnswer;
  try {
    answer = await send({
      url,
      method: form === undefined ? 'GET' : 'POST',
      headers: {
        'Content-Type':
          form === undefined ? ContentTypeHeader.json : `${ContentTypeHeader.urlEncoded}; charset=UTF-8`,
        ...(cookie && { Cookie: cookie }),
      },
      body: form && urlEncode(form),
    });
  } catch (error) {
    throwIfChanged();
    Logger.warn('The authorisation server did not answer', error);
    trackAuthError(AuthError.Unknown, publicAddress(url));
    throw unansweredError();
  }
  // Cookies of an abandoned sign-in would mix with those of the next one.
  throwIfChanged();
  if (isHome) CookieManager.updateCookies(answer.cookies);
  return { ...answer, location: completeLocation(answer.location, url) };
}
