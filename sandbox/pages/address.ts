/** The address of web pages by others, from any address of the first origin. */
export function pagesAt(url: string): string {
  const { protocol, hostname, port, pathname } = new URL(url);
  const isThere = pathname.startsWith('/pages/');
  return `${protocol}//${hostname}:${Number(port || 80) + (isThere ? 0 : 1000)}/pages`;
}
