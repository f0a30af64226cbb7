const fieldText = (value: unknown): string =>
  typeof value === 'object' && value ? JSON.stringify(value) : String(value ?? '');

/** The body of a form call. */
export const urlEncode = (fields: object = {}): string =>
  Object.entries(fields)
    .map(([key, value]) => `${key}=${encodeURIComponent(fieldText(value))}`)
    .join('&');

/** The query of an address, from the fields that have a value. */
export const queryOf = (fields: object): string =>
  urlEncode(Object.fromEntries(Object.entries(fields).filter(([, value]) => value !== undefined)));
