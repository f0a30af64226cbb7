/** "mona@example.com" shows as "m***@example.com". */
export function maskEmailAddress(address = ''): string {
  // The last at sign counts, because a quoted name may contain one.
  const at = address.lastIndexOf('@');
  const name = at < 0 ? address : address.slice(0, at);
  // A single letter would be the whole name, so it isn't shown.
  return `${name.length > 1 ? name.charAt(0) : ''}***${at < 0 ? '' : address.slice(at)}`;
}
