/** Shortens "You have saved AED 20.00 - with 2 shirts" to "You have saved AED 20". */
export const shortenSavingText = (text: string): string =>
  (text.toLowerCase().includes('you have saved') ? text.split('-')[0] : text).replace('.00', '').trim();
