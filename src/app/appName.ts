/** The name under which a host starts the root. */
export const appName = 'varnelgroupreactapps';
