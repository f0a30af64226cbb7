/** Where the Hybris web services begin on their host. */
export const WEB_SERVICE_ROOT = '/varnelshopscommercews';
