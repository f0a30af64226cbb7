import type { AxiosError } from 'axios';
import { ConfigHelper } from '@/config/ConfigHelper';
import type { ApiClient, CallConfig } from '../ApiClient';
import { AUTHORIZATION_HEADER } from '../HeaderConstants';
import { HttpStatusCode } from '../HttpStatusCode';
import { addAppId } from '../interceptors/addAppId';
import { encodeBody } from '../interceptors/encodeBody';
import { SessionInterceptor } from '../interceptors/SessionInterceptor';
import { isOwnAddress } from '../isOwnAddress';
import { WEB_SERVICE_ROOT } from '../webServiceRoot';

const HYBRIS_PATH = /^\/?(?=(?:v2|v3|cache)\/)/;
const BEARER = 'Bearer ';
const SIGN_IN_PATH = /(^|\/)auth\//;

/** The Broadleaf services' token header. Some calls are passed on to the Hybris web services behind the same host. */
export class BLAPIInterceptor extends SessionInterceptor {
  protected override isOwnCall({ url }: CallConfig, client: ApiClient): boolean {
    const { getEnvSpecificAppHostName, getBaseBLURL } = ConfigHelper;
    return isOwnAddress(url, client.baseUrl, getEnvSpecificAppHostName(), getBaseBLURL());
  }

  protected override isTokenCall({ url = '' }: CallConfig): boolean {
    return SIGN_IN_PATH.test(url);
  }

  protected override async addHeaders(config: CallConfig): Promise<void> {
    const { url = '' } = config;
    if (!HYBRIS_PATH.test(url)) return;
    config.url = url.replace(HYBRIS_PATH, `${WEB_SERVICE_ROOT}/`);
    addAppId(config);
    encodeBody(config);
  }

  protected override tokenOf({ headers }: CallConfig): string | undefined {
    return headers.get(AUTHORIZATION_HEADER)?.toString().slice(BEARER.length);
  }

  protected override setToken({ headers }: CallConfig, token: string): void {
    headers.set(AUTHORIZATION_HEADER, BEARER + token);
  }

  protected override isAccessTokenExpiredError({ response }: AxiosError<{ type?: string }>): boolean {
    // The cart itself handles a refused guest token.
    const isGuestCart = response?.data?.type === 'GUEST_TOKEN_INVALID';
    return response?.status === HttpStatusCode.Unauthorized && !isGuestCart;
  }
}
