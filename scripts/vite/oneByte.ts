import type { Plugin } from 'vite';

/** One letter outside Latin doubles what a browser must read of its script, so few of them are spelled as numbers. */
export const oneByte = (): Plugin => ({
  name: 'one-byte',
  apply: 'build',
  generateBundle(_options, bundle) {
    for (const part of Object.values(bundle)) {
      if (part.type !== 'chunk') continue;
      const plain = part.code.replace(
        /[^\0-\x7f]/g,
        (letter) => `\\u${letter.charCodeAt(0).toString(16).padStart(4, '0')}`,
      );
      // Arabic texts would become longer than they were.
      if (plain.length < 1.1 * part.code.length) part.code = plain;
    }
  },
});
