import { ConfigHelper } from '@/config/ConfigHelper';
import { ApiClient } from '../ApiClient';
import { BLAPIInterceptor } from './BLAPIInterceptor';

const DEFAULT_TIMEOUT = 10_000;

const interceptor = new BLAPIInterceptor();

/** The client of a Broadleaf service, by the service's entry among the configured time-outs. */
export const serviceClient = (service: string): ApiClient =>
  new ApiClient({
    baseUrl: ConfigHelper.getEnvSpecificAppHostName,
    timeout() {
      const { isEnabled, blcRequestTimeoutConfigs } = ConfigHelper.getRequestTimeOutConfiguration().blc;
      return (isEnabled && blcRequestTimeoutConfigs[service]) || DEFAULT_TIMEOUT;
    },
    interceptor,
  });

export const BLBrowseClient = serviceClient('browse');
export const BLCartClient = serviceClient('cart');
export const BLCheckoutClient = serviceClient('checkout');
export const BLCustomerClient = serviceClient('customer');
