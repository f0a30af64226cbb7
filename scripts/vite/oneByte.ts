import type { Plugin } from 'vite';

/** Escapes rare non-ASCII letters, because a single one doubles the size of the script in the browser. */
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
      // Escaping would make Arabic texts longer.
      if (plain.length < 1.1 * part.code.length) part.code = plain;
    }
  },
});
