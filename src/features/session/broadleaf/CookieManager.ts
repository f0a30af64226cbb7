const jar = new Map<string, string>();

const hasExpired = (attributes: string): boolean => {
  const maxAge = /;\s*max-age=(-?\d+)/i.exec(attributes)?.[1];
  if (maxAge !== undefined) return Number(maxAge) <= 0;
  const expires = /;\s*expires=([^;]+)/i.exec(attributes)?.[1];
  return expires !== undefined && Date.parse(expires) <= Date.now();
};

/** Cookies of the authorisation server. */
export const CookieManager = {
  /** Takes the Set-Cookie lines of an answer. */
  updateCookies(lines: string[]): void {
    for (const line of lines) {
      const [, name, value] = /^\s*([^=;\s]+)\s*=([^;]*)/.exec(line) ?? [];
      if (!name) continue;
      if (hasExpired(line)) jar.delete(name);
      else jar.set(name, value.trim());
    }
  },
  getCookieHeader: (): string => [...jar].map(([name, value]) => `${name}=${value}`).join('; '),
  getCookie: (name: string): string | undefined => jar.get(name),
  clearCookies: (): void => jar.clear(),
  /** Restores the cookies of the last run. */
  restoreCookies(header: string): void {
    jar.clear();
    CookieManager.updateCookies(header.split(';'));
  },
};
