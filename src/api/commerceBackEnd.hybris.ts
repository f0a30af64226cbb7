import { BuildConfig } from '@/platform/BuildConfig';
import { HybrisApiInterceptor } from './hybris/HybrisApiInterceptor';
import { WEB_SERVICE_ROOT } from './webServiceRoot';

export const defaultBaseUrl = (): string => BuildConfig.API_BASE_URL + WEB_SERVICE_ROOT;

export const interceptor = new HybrisApiInterceptor();
