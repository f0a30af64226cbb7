/*
 * Sets up the shared ApiClient for the back end whose paths start below a web service root.
 */
import { BuildConfig } from '@/platform/BuildConfig';
import { ApiClient } from './ApiClient';
import { HybrisApiInterceptor } from './hybris/HybrisApiInterceptor';
import { WEB_SERVICE_ROOT } from './webServiceRoot';
import { withErrorMessage } from './withErrorMessage';

/** The client of the commerce back end. */
export const CommerceClient = new ApiClient({
  // Nothing is put between the two parts, so a slash they need must be in one of them.
  baseUrl: () => BuildConfig.API_BASE_URL + WEB_SERVICE_ROOT,
  interceptor: new HybrisApiInterceptor(),
  withErrorMessage,
});
