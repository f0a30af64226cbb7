import { isDebugBuild } from '@/config/build';
import { BuildConfig } from '@/platform/BuildConfig';
import { isHybris } from '@/root';
import { ApiClient } from '../ApiClient';
import { ConfigGatewayResponseHandler } from './ConfigGatewayResponseHandler';

const REQUEST_TIMEOUT = 10000;

function baseUrl(): string {
  if (isHybris) return `${BuildConfig.VERSION_BASE_URL_UAT}/ae`;
  return isDebugBuild() ? BuildConfig.VERSION_BASE_URL_UAT_V2 : BuildConfig.VERSION_BASE_URL_PROD_V2;
}

let client: ApiClient | undefined;

/** Documents are public: nothing of the shopper travels with these calls. */
export const ConfigGatewayClient = {
  get instance(): ApiClient {
    client ??= new ApiClient({
      baseUrl: baseUrl(),
      requestTimeout: REQUEST_TIMEOUT,
      responseHandler: new ConfigGatewayResponseHandler(),
      useDefaultHandler: true,
    });
    return client;
  },
};
