import type { BuildValues } from './BuildValues';
import { hostConstants } from './hostModule';

/** The host app carries the build's values as constants of one module. */
export const BuildConfig: BuildValues = {
  CONCEPT: 'zento',
  SCHEME: __DEV__ ? 'debug' : 'release',
  API_BASE_URL: '',
  VERSION_BASE_URL_UAT: '',
  VERSION_BASE_URL_UAT_V2: '',
  VERSION_BASE_URL_PROD_V2: '',
  APP_GROUPS: '',
  MAPS_BASE_URL: '',
  MAPS_API_KEY: '',
  MONETATE_BASE_URL: '',
  PERFORMANCE_BASE_URL: '',
  RICH_CONTENT_BASE_URL: '',
  PAGES_BASE_URL: '',
  ANONYMOUS_CLIENT_ID: '',
  ANONYMOUS_CLIENT_SECRET: '',
  ALGOLIA_APP_ID: '',
  ALGOLIA_API_KEY: '',
  BLOOMREACH_AUTH_KEY: '',
  BLOOMREACH_PROJECT_TOKEN: '',
  BLOOMREACH_AUTHORIZATION_TOKEN: '',
  STRANDS_API_KEY_EN: '',
  STRANDS_API_KEY_AR: '',
  POSTHOG_API_KEY: '',
  MONITORING_TOKEN: '',
  RECAPTCHA_SITE_KEY: '',
  STATIC_PAGE_UAT_CREDENTIALS: '',
  ...hostConstants('BuildConfiguration'),
};
