import { ConfigHelper } from '@/config/ConfigHelper';
import { BLAPIInterceptor } from './broadleaf/BLAPIInterceptor';

export const defaultBaseUrl = (): string => ConfigHelper.getEnvSpecificAppHostName();

export const interceptor = new BLAPIInterceptor();
