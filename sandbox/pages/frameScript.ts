/**
 * A page of another origin cannot be looked into. So each tells the page that holds it when it has opened, how high
 * it is, and which link was pressed. All else that it tells is what the real page would.
 */
const script = `
  if (parent !== window) {
    const tell = (frame, url) =>
      parent.postMessage({ frame, url, title: document.title, height: document.documentElement.scrollHeight }, '*');
    addEventListener('load', () => {
      tell('opened', location.href);
      new ResizeObserver(() => tell('height', location.href)).observe(document.body);
    });
    addEventListener('click', ({ target }) => {
      const link = target.closest('a[href]');
      if (link) tell('link', link.href);
    }, true);
  }
`;

export const withFrameScript = (html: string): string => `${html}<script>${script}</script>`;
