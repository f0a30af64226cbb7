/*
 * Sets up the shared ApiClient for one commerce back end, whose host comes from the configuration
 * of the current environment.
 */
import { ConfigHelper } from '@/config/ConfigHelper';
import { ApiClient } from './ApiClient';
import { BLAPIInterceptor } from './broadleaf/BLAPIInterceptor';
import { withErrorMessage } from './withErrorMessage';

/** The client of the commerce back end. */
export const CommerceClient = new ApiClient({
  baseUrl: () => ConfigHelper.getEnvSpecificAppHostName(),
  interceptor: new BLAPIInterceptor(),
  withErrorMessage,
});
