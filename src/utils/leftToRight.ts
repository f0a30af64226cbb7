/** Keeps its order inside right-to-left text: phone numbers, codes. */
export const leftToRight = (text = ''): string => (text ? `\u202a${text}\u202c` : '');
