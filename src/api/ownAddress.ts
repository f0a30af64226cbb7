const ABSOLUTE = /^([a-z][a-z\d+.-]*:)?\/\//i;

/** Whether a call stays at home. Relative addresses do: they are completed with the client's own. */
export const isOwnAddress = (url = '', ...homes: string[]): boolean =>
  !ABSOLUTE.test(url) ||
  homes.some((home) => {
    const start = home.replace(/\/+$/, '');
    return start !== '' && (url === start || url.startsWith(`${start}/`) || url.startsWith(`${start}?`));
  });
