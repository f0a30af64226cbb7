/** "RAS AL-KHAIMAH" reads "Ras Al Khaimah". Accents go, and whatever stands between words becomes a blank. */
export const startCase = (text: string): string =>
  text
    .toLowerCase()
    .normalize('NFD')
    .replace(/[\u0300-\u036f'’]/g, '')
    .normalize('NFC')
    .match(/\p{N}+|[\p{L}\p{M}]+/gu)
    ?.map((word) => word.charAt(0).toUpperCase() + word.slice(1))
    .join(' ') ?? '';
