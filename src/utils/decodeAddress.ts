/** Decodes an address or a part of it. Text with a lone "%" stays as it is. */
export function decodeAddress(text = ''): string {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}
