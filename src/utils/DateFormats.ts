/** The named date patterns of the app. */
export const DateFormats = {
  ddd: 'ddd',
  DDMMYYYY: 'DD/MM/YYYY',
  DDMMMYYYY: 'DD MMM YYYY',
  MMMYYYY: 'MMM YYYY',
  DDMMYYYYHMMA: 'DD MMM YYYY, h:mm a',
  DDMMMMYYYYHMMA: 'DD MMMM YYYY, h:mm a',
  SERVER_SIDE_DATE_FORMAT: 'YYYY-MM-DD',
} as const;
