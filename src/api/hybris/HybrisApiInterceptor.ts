import type { AxiosError, AxiosResponse } from 'axios';
import { ConfigHelper } from '@/config/ConfigHelper';
import { BuildConfig } from '@/platform/BuildConfig';
import { Device } from '@/platform/Device';
import { PlatformUtils } from '@/platform/PlatformUtils';
import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';
import { codeBundleId } from '@/utils/codeBundleId';
import { generateUUID } from '@/utils/generateUUID';
import type { ApiClient, CallConfig } from '../ApiClient';
import { errorEntries } from '../callFacts';
import * as Header from '../HeaderConstants';
import { HttpStatusCode } from '../HttpStatusCode';
import { addAppId } from '../interceptors/addAppId';
import { encodeBody } from '../interceptors/encodeBody';
import { SessionInterceptor } from '../interceptors/SessionInterceptor';
import { isOwnAddress } from '../isOwnAddress';
import { switchToOtherRoot } from './switchToOtherRoot';
import { voucherSegment } from './voucherSegment';

/** Status 403 has other reasons, too, so there the back end has to name the token. */
const EXPIRED: readonly string[] = [
  'InvalidTokenError',
  'AccessDeniedError',
  'ForbiddenError',
  'UnauthorizedError',
  'InvalidGrantError',
];
const { Unauthorized, Forbidden } = HttpStatusCode;

const firstErrorType = ({ response }: AxiosError): string => errorEntries(response?.data)[0]?.type ?? '';

/** The Hybris back end's headers, and its ways of refusing a token or a country. */
export class HybrisApiInterceptor extends SessionInterceptor {
  private async addPlatformIdentificationHeaders({ headers }: CallConfig): Promise<void> {
    const version = Device.appVersion;
    if (version) headers.set(Header.VERSION_HEADER, version);
    headers.set(Header.CODEPUSH_HEADER, codeBundleId);
    headers.set(Header.PLATFORM_HEADER, Device.os);
    if (PlatformUtils.isAndroid()) {
      const store = await LocalStorage.get<string>(LocalStorageKeys.INSTALLED_STORE);
      if (store) headers.set(Header.INSTALLER_HEADER, store);
    }
    headers.set(Header.QRT_API_HEADER, ConfigHelper.apiIdentifierKey);
  }

  private addPDPHeader({ url = '', method, params, headers }: CallConfig): void {
    const wantsPictures = /STATIC_FULL|EXTENDED_PRODUCTS_REFERENCES/.test(String(params?.options ?? ''));
    if (method !== 'get' || !url.includes('/products/') || !wantsPictures) return;
    if (ConfigHelper.isPdpBlockEnabled()) headers.set(Header.PRODUCT_BASE_IMAGE_RENDERING, 'true');
  }

  private async addVoucherHeader({ url = '', method, data, headers }: CallConfig): Promise<void> {
    const isVoucher = method === 'post' && url.includes('/vouchers') && String(data).includes('voucherId=');
    if (!isVoucher || !ConfigHelper.voucherOfferStripPDP()) return;
    const segment = await voucherSegment.current()?.();
    if (segment) headers.set(Header.USER_SEGMENT_VOUCHER, segment);
  }

  protected override isOwnCall({ url }: CallConfig, client: ApiClient): boolean {
    return isOwnAddress(url, client.baseUrl, BuildConfig.API_BASE_URL);
  }

  protected override isTokenCall({ url = '' }: CallConfig): boolean {
    return url.includes('/oauth/token');
  }

  protected override isSignInCall(config: CallConfig): boolean {
    return this.isTokenCall(config) || Boolean(config.url?.includes('/loginFacebook'));
  }

  protected override async addHeaders(config: CallConfig): Promise<void> {
    const { headers } = config;
    headers.set(Header.REQUEST_ID_HEADER, generateUUID());
    headers.set(Header.DEVICE_ID_HEADER, await Device.getUniqueId());
    if (!this.isTokenCall(config)) addAppId(config);
    encodeBody(config);
    await this.addPlatformIdentificationHeaders(config);
    this.addPDPHeader(config);
    await this.addVoucherHeader(config);
    headers.set(Header.NODE_SELECTION_HEADER, ConfigHelper.getSiteId());
  }

  protected override tokenOf({ headers }: CallConfig): string | undefined {
    return headers.get(Header.ACCESS_TOKEN_HEADER)?.toString();
  }

  protected override setToken(config: CallConfig, token: string): void {
    const refusedToken = this.tokenOf(config);
    config.headers.set(Header.ACCESS_TOKEN_HEADER, token);
    if (!refusedToken) return;
    // Some calls also have the token in their query or body.
    const { params = {}, data } = config;
    for (const name in params) if (params[name] === refusedToken) params[name] = token;
    if (typeof data === 'string') config.data = data.replace(refusedToken, token);
  }

  protected override isAccessTokenExpiredError(failure: AxiosError): boolean {
    const status = failure.response?.status;
    return status === Unauthorized || (status === Forbidden && EXPIRED.includes(firstErrorType(failure)));
  }

  override recover(failure: AxiosError, client: ApiClient): Promise<AxiosResponse> {
    const isRefusedCountry = firstErrorType(failure).includes('InvalidTerritoryError');
    if (isRefusedCountry && this.isOwnCall(failure.config as CallConfig, client)) switchToOtherRoot();
    return super.recover(failure, client);
  }
}
