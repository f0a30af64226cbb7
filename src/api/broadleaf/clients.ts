import { ConfigHelper } from '@/config/ConfigHelper';
import { ApiClient } from '../ApiClient';
import { BLAPIInterceptor } from './BLAPIInterceptor';

const interceptor = new BLAPIInterceptor();

/** A client with the timeout that is configured for this Broadleaf service, if there is one. */
export const serviceClient = (service: string): ApiClient =>
  new ApiClient({
    baseUrl: ConfigHelper.getEnvSpecificAppHostName,
    timeout() {
      const { isEnabled, blcRequestTimeoutConfigs } = ConfigHelper.getRequestTimeOutConfiguration().blc;
      return isEnabled ? blcRequestTimeoutConfigs[service] : undefined;
    },
    interceptor,
  });

export const BLBrowseClient = serviceClient('browse');
export const BLCartClient = serviceClient('cart');
export const BLCheckoutClient = serviceClient('checkout');
export const BLCustomerClient = serviceClient('customer');
