/** Converts "RAS AL-KHAIMAH" to "Ras Al Khaimah". Drops accents, and writes blanks between words. */
export const startCase = (text: string): string =>
  text
    .toLowerCase()
    .normalize('NFD')
    .replace(/[\u0300-\u036f'’]/g, '')
    .normalize('NFC')
    .match(/\p{N}+|[\p{L}\p{M}]+/gu)
    ?.map((word) => word.charAt(0).toUpperCase() + word.slice(1))
    .join(' ') ?? '';
