import type { BuildValues } from '../BuildValues';

/** Settings of a build that uses the sandbox at this address for all outside services. */
export function sandboxBuild(origin: string): Omit<BuildValues, 'CONCEPT' | 'SCHEME'> {
  const services = `${origin}/svc`;
  const { protocol, hostname, port } = new URL(origin);
  return {
    API_BASE_URL: `${services}/commerce`,
    VERSION_BASE_URL_UAT: `${services}/commerce`,
    VERSION_BASE_URL_UAT_V2: `${services}/commerce`,
    VERSION_BASE_URL_PROD_V2: `${services}/commerce`,
    APP_GROUPS: 'group.varnelgroupreactapps',
    MAPS_BASE_URL: `${services}/geocoding`,
    MONETATE_BASE_URL: `${services}/monetate`,
    PERFORMANCE_BASE_URL: `${services}/performance`,
    RICH_CONTENT_BASE_URL: `${services}/richContent`,
    // Web pages by others have an origin of their own.
    PAGES_BASE_URL: `${protocol}//${hostname}:${Number(port || 80) + 1000}/pages`,
    ANONYMOUS_CLIENT_ID: 'anonymous',
    // The sandbox adds the secret itself, because a key in a page would be public.
    ANONYMOUS_CLIENT_SECRET: '',
    // Public keys, as every installed app carries them. The sandbox checks their form.
    ALGOLIA_APP_ID: 'SANDBOX001',
    ALGOLIA_API_KEY: '0123456789abcdef0123456789abcdef',
    BLOOMREACH_AUTH_KEY: 'sandboxauthkey01',
    BLOOMREACH_PROJECT_TOKEN: '00000000-0000-4000-8000-000000000001',
    BLOOMREACH_AUTHORIZATION_TOKEN: 'sandbox'.padEnd(64, '0'),
    MAPS_API_KEY: 'sandbox-maps-key',
    POSTHOG_API_KEY: 'sandbox-posthog-key',
    MONITORING_TOKEN: 'sandbox-monitoring-token',
    RECAPTCHA_SITE_KEY: 'sandbox_recaptcha_site_key'.padEnd(40, '_'),
    STRANDS_API_KEY_EN: 'SandboxEn1',
    STRANDS_API_KEY_AR: 'SandboxAr1',
    STATIC_PAGE_UAT_CREDENTIALS: 'sandbox:sandbox',
  };
}
