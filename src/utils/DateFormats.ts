/** The named date patterns of the app. */
export const DateFormats = {
  DD: 'DD',
  /** The month's short English name: it completes the keys of the translated names ("common:monthJan"). */
  MM: 'MMM',
  YYYY: 'YYYY',
  ddd: 'ddd',
  DDMMM: 'DD MMM',
  DDMMYYYY: 'DD/MM/YYYY',
  DDMMMYYYY: 'DD MMM YYYY',
  MMMYYYY: 'MMM YYYY',
  MMMMYYYY: 'MMMM YYYY',
  DoMMM_YYYY: 'Do MMM, YYYY',
  DDMMYYYYHMMA: 'DD MMM YYYY, h:mm a',
  DDMMMMYYYYHMMA: 'DD MMMM YYYY, h:mm a',
  SERVER_SIDE_DATE_FORMAT: 'YYYY-MM-DD',
  MOENGAGE_IOS_SIDE_DATE_FORMAT: 'YYYY-MM-DD HH:mm:ss',
} as const;
