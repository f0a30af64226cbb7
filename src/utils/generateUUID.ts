/**
 * Fills a version 4 template with random hex digits.
 */
export const generateUUID = (): string =>
  'xxxxxxxx-xxxx-4xxx-yxxx-xxxxxxxxxxxx'.replace(/[xy]/g, (place) => {
    const digit = Math.floor(Math.random() * 16);
    // At y, 7 gives 3 | 8 = 11, written b; the result stays within 8 to b.
    return (place === 'x' ? digit : (digit & 3) | 8).toString(16);
  });
