/** Where other companies' web pages are, for any address of the sandbox. */
export function pagesAt(url: string): string {
  const { protocol, hostname, port, pathname } = new URL(url);
  const isThere = pathname.startsWith('/pages/');
  return `${protocol}//${hostname}:${Number(port || 80) + (isThere ? 0 : 1000)}/pages`;
}
