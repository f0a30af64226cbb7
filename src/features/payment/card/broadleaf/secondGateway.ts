/** The gateway that takes orders as a form and names itself in it. */
export const SECOND_GATEWAY = 'CHECKOUT_COM';

export const encodeForm = (fields: Record<string, unknown>): string =>
  Object.entries(fields)
    .filter(([, value]) => value !== undefined)
    .map(([name, value]) => `${name}=${encodeURIComponent(String(value))}`)
    .join('&');
