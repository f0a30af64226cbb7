import { ApiClient } from './ApiClient';
import { defaultBaseUrl, interceptor } from './commerceBackEnd';
import { withErrorMessage } from './withErrorMessage';

/** The client of the commerce back end. */
export const CommerceClient = new ApiClient({ baseUrl: defaultBaseUrl, interceptor, withErrorMessage });
