const PAGES = 1000;

const at = (url: string, path: string, further: number, names: Record<string, string> = {}): string => {
  const { protocol, hostname, port, pathname } = new URL(url);
  const mainPort = Number(port || 80) - (pathname.startsWith('/pages/') ? PAGES : 0);
  return `${protocol}//${names[hostname] ?? hostname}:${mainPort + further}${path}`;
};

/** Where other companies' web pages are, for any address of the sandbox. */
export const pagesAt = (url: string): string => at(url, '/pages', PAGES);

/** The services' address, for any address of the sandbox. */
export const servicesAt = (url: string): string => at(url, '/svc', 0);

/** Banks and payment providers also have another host name than the shop. Every machine has two for itself. */
export const banksAt = (url: string): string =>
  at(url, '/pages', PAGES, { localhost: '127.0.0.1', '127.0.0.1': 'localhost' });
