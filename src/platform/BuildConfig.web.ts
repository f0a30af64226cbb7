import type { BuildValues } from './BuildValues';
import { visit } from './browser/visit';

const { protocol, hostname, port, origin } = new URL(globalThis.location?.href ?? 'http://localhost');
const services = `${origin}/svc`;

/** In the browser every outside service is the sandbox, on the page's own origin. */
export const BuildConfig: BuildValues = {
  CONCEPT: visit.concept,
  SCHEME: __DEV__ ? 'debug' : 'release',
  API_BASE_URL: `${services}/commerce`,
  VERSION_BASE_URL_UAT: `${services}/commerce`,
  VERSION_BASE_URL_UAT_V2: `${services}/commerce`,
  VERSION_BASE_URL_PROD_V2: `${services}/commerce`,
  APP_GROUPS: 'group.varnelgroupreactapps',
  LLM_BASE_URL: `${services}/textGeneration`,
  MAPS_BASE_URL: `${services}/geocoding`,
  MONETATE_BASE_URL: `${services}/monetate`,
  PERFORMANCE_BASE_URL: `${services}/events/performance`,
  RICH_CONTENT_BASE_URL: `${services}/richContent`,
  PAGES_BASE_URL: `${protocol}//${hostname}:${Number(port || 80) + 1000}/pages`,
  ANONYMOUS_CLIENT_ID: 'anonymous',
  // The sandbox adds what is secret: a key that travels in a page is everybody's.
  LLM_API_KEY: '',
  ANONYMOUS_CLIENT_SECRET: '',
};
