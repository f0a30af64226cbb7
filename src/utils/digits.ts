/** Arabic digits and their separators written the western way; everything else stays. */
export const westernDigits = (text: string): string =>
  text
    .replace(/[٠-٩۰-۹]/g, (digit) => String(digit.charCodeAt(0) & 0xf))
    .replace(/(\d)[٬،](?=\d)/g, '$1,')
    .replace(/(\d)٫(?=\d)/g, '$1.');
