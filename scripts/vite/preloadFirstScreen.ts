import type { Plugin } from 'vite';

/** Chunks that every start needs right after the entry script; Arabic falls back on English too. */
const FIRST = ['launch', 'en'];

/** The browser fetches them beside the entry script instead of after it. */
export const preloadFirstScreen = (): Plugin => ({
  name: 'preload-first-screen',
  transformIndexHtml: {
    order: 'post',
    handler(_, { bundle }) {
      const chunks = Object.values(bundle ?? {}).filter(
        (chunk) => chunk.type === 'chunk' && FIRST.includes(chunk.name),
      );
      return chunks.map(({ fileName }) => ({
        tag: 'link',
        attrs: { rel: 'modulepreload', crossorigin: true, href: `./${fileName}` },
        injectTo: 'head' as const,
      }));
    },
  },
});
