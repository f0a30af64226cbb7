const ABSOLUTE = /^([a-z][a-z\d+.-]*:)?\/\//i;

/** Tells whether a call goes to the client's own host. Relative addresses do. */
export const isOwnAddress = (url = '', ...homes: string[]): boolean =>
  !ABSOLUTE.test(url) ||
  homes.some((home) => {
    const start = home.replace(/\/+$/, '');
    return start !== '' && (url === start || url.startsWith(`${start}/`) || url.startsWith(`${start}?`));
  });
