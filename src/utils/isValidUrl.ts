/**
 * Accepts absolute http and https addresses with a host and without white space.
 */
export const isValidUrl = (text = ''): boolean => /^https?:\/\/[^\s/?#]+(?:[/?#]\S*)?$/i.test(text);
