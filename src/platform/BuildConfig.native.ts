import type { BuildValues } from './BuildValues';
import { hostModule } from './hostModule';

/** The host app carries the build's values as constants of one module. */
export const BuildConfig: BuildValues = {
  CONCEPT: 'zento',
  SCHEME: __DEV__ ? 'debug' : 'release',
  API_BASE_URL: '',
  VERSION_BASE_URL_UAT: '',
  VERSION_BASE_URL_UAT_V2: '',
  VERSION_BASE_URL_PROD_V2: '',
  APP_GROUPS: '',
  LLM_BASE_URL: '',
  LLM_API_KEY: '',
  MAPS_BASE_URL: '',
  MONETATE_BASE_URL: '',
  PERFORMANCE_BASE_URL: '',
  RICH_CONTENT_BASE_URL: '',
  PAGES_BASE_URL: '',
  ANONYMOUS_CLIENT_ID: '',
  ANONYMOUS_CLIENT_SECRET: '',
  ...hostModule<Partial<BuildValues>>('BuildConfiguration'),
};
