/** Decodes an address or a part of it. Text with a lone "%" stays as it is. */
export function decodeAddress(text = ''): string {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}

/** A link as it was meant. Some services encode it as a whole. */
export const decodeLink = (link: string): string => (link.includes('/') ? link : decodeAddress(link));
