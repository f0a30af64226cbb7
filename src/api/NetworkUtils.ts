import { StringUtils } from '@/utils/StringUtils';

export const NetworkUtils = {
  /** The body of a form call. */
  urlEncode: (fields: object = {}): string =>
    Object.entries(fields)
      .map(([key, value]) => `${key}=${encodeURIComponent(StringUtils.serialize(value))}`)
      .join('&'),
};
