/** Encodes a text of any script as URL-safe Base64, without padding. */
export const toBase64Url = (text: string): string =>
  btoa(
    encodeURIComponent(text).replace(/%([\dA-F]{2})/g, (_, byte: string) =>
      String.fromCharCode(parseInt(byte, 16)),
    ),
  )
    .replaceAll('+', '-')
    .replaceAll('/', '_')
    .replace(/=+$/, '');
