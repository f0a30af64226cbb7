export interface BuildValues {
  /** The concept's code, such as "zento", which is also the scheme of its links. */
  CONCEPT: string;
  SCHEME: 'debug' | 'prodStage' | 'release';
  /** Gateway of the configuration and of the Hybris back end. */
  API_BASE_URL: string;
  VERSION_BASE_URL_UAT: string;
  VERSION_BASE_URL_UAT_V2: string;
  VERSION_BASE_URL_PROD_V2: string;
  /** The preferences group that the app shares with its host. */
  APP_GROUPS: string;
  /** The geocoding service. */
  MAPS_BASE_URL: string;
  MAPS_API_KEY: string;
  /** The personalisation engine. */
  MONETATE_BASE_URL: string;
  /** Takes response times and failure reports. */
  PERFORMANCE_BASE_URL: string;
  /** The manufacturers' own pages about their products. */
  RICH_CONTENT_BASE_URL: string;
  /** Address of other companies' web pages, which is never the shop's own origin. */
  PAGES_BASE_URL: string;
  /** Client id and secret for guests at the Broadleaf services. */
  ANONYMOUS_CLIENT_ID: string;
  ANONYMOUS_CLIENT_SECRET: string;

  /** The two search services. */
  ALGOLIA_APP_ID: string;
  ALGOLIA_API_KEY: string;
  BLOOMREACH_AUTH_KEY: string;
  /** The engagement platform of the second search service. */
  BLOOMREACH_PROJECT_TOKEN: string;
  BLOOMREACH_AUTHORIZATION_TOKEN: string;
  /** Recommendations, with an account for each language. */
  STRANDS_API_KEY_EN: string;
  STRANDS_API_KEY_AR: string;
  /** Product analytics. */
  POSTHOG_API_KEY: string;
  /** The agent that watches the running app. Builds without a token have none. */
  MONITORING_TOKEN: string;
  /** Site key for the phone system of this build. */
  RECAPTCHA_SITE_KEY: string;
  /** User name and password of the test web shop's pages, joined by a colon. */
  STATIC_PAGE_UAT_CREDENTIALS: string;
}
