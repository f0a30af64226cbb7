/**
 * Finds a character of the Arabic block anywhere; empty text gives false.
 */
export const isArabicText = (text = ''): boolean => /[\u0600-\u06ff]/.test(text);
