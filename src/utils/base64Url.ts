/** A text of any script in letters that every address and form field lets through, without "=" at its end. */
export const toBase64Url = (text: string): string =>
  btoa(
    encodeURIComponent(text).replace(/%([\dA-F]{2})/g, (_, byte: string) =>
      String.fromCharCode(parseInt(byte, 16)),
    ),
  )
    .replaceAll('+', '-')
    .replaceAll('/', '_')
    .replace(/=+$/, '');
