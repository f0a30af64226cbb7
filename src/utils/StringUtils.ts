/**
 * Changes, checks and makes short texts without keeping any state. Where a parameter defaults to
 * the empty text, undefined is accepted, but null is not replaced by the default. Helpers whose
 * parsing can throw catch the error and return a plain result instead.
 */
export const StringUtils = {
  // Letters and words
  capitalizeFirstLetter: (text = ''): string => text.charAt(0).toUpperCase() + text.slice(1),
  toTitleCase: (text = ''): string =>
    text.toLowerCase().replace(/(^|\s)(\S)/g, (_, before, letter) => before + letter.toUpperCase()),
  isArabicText: (text = ''): boolean => /[\u0600-\u06ff]/.test(text),
  /** Keeps its order inside right-to-left text: phone numbers, codes. */
  leftToRight: (text = ''): string => (text ? `\u202a${text}\u202c` : ''),
  /** "mona@example.com" shows as "m***@example.com". */
  maskEmailAddress(address = ''): string {
    // The last @ starts the domain. Without one, the whole text counts as the name and only its
    // first letter is shown.
    const at = address.lastIndexOf('@');
    const name = at < 0 ? address : address.slice(0, at);
    return `${name.length > 1 ? name.charAt(0) : ''}***${at < 0 ? '' : address.slice(at)}`;
  },

  // Markup, addresses and data
  removeHtmlTags: (text = ''): string => text.replace(/<[/!]?[a-z-][^>]*>/gi, ''),
  isValidUrl: (text = ''): boolean => /^https?:\/\/[^\s/?#]+(?:[/?#]\S*)?$/i.test(text),
  // A % without two hex digits after it makes decodeURIComponent throw, so "100% wool" comes back
  // unchanged.
  safeDecodeURIComponent(text = ''): string {
    try {
      return decodeURIComponent(text);
    } catch {
      return text;
    }
  },
  isValidJSON(text: string): boolean {
    try {
      JSON.parse(text);
      return true;
    } catch {
      return false;
    }
  },
  generateUUID: (): string =>
    'xxxxxxxx-xxxx-4xxx-yxxx-xxxxxxxxxxxx'.replace(/[xy]/g, (place) => {
      const digit = Math.floor(Math.random() * 16);
      // The y place must be 8, 9, a or b: 13 & 3 is 1, and 1 | 8 gives 9.
      return (place === 'x' ? digit : (digit & 3) | 8).toString(16);
    }),
};
