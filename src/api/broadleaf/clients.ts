import { ConfigHelper } from '@/config/ConfigHelper';
import { ApiClient } from '../ApiClient';
import { BLAPIInterceptor } from './BLAPIInterceptor';
import { readNumbers } from './readNumbers';

const DEFAULT_TIMEOUT_MS = 10_000;

const interceptor = new BLAPIInterceptor();

/** A client with the timeout that is configured for this Broadleaf service. */
export const serviceClient = (service: string): ApiClient =>
  new ApiClient({
    baseUrl: ConfigHelper.getEnvSpecificAppHostName,
    timeout() {
      const { isEnabled, blcRequestTimeoutConfigs } = ConfigHelper.getRequestTimeOutConfiguration().blc;
      return (isEnabled && blcRequestTimeoutConfigs[service]) || DEFAULT_TIMEOUT_MS;
    },
    interceptor,
    readBody: readNumbers,
  });

export const BLBrowseClient = serviceClient('browse');
export const BLCartClient = serviceClient('cart');
export const BLCheckoutClient = serviceClient('checkout');
export const BLCustomerClient = serviceClient('customer');
