/** Path under which the Hybris web services lie on their host. */
export const WEB_SERVICE_ROOT = '/varnelshopscommercews';
