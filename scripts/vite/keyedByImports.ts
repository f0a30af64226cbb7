import { readdirSync } from 'node:fs';
import { dirname, join, relative } from 'node:path';
import { fileURLToPath } from 'node:url';
import type { Plugin } from 'vitest/config';

const project = fileURLToPath(new URL('../..', import.meta.url));
const FOLDERS = ['src', 'sandbox', 'scripts', 'web'];
const IMPORTED = /['"]((?:@|\.\.?)\/[^'"\n]+)['"]/g;

/** "a/X" for "a/X.ts", "a/X.hybris.ts" and "a/X.web.tsx", because an import of "a/X" may find any of them. */
const nameOf = (path: string): string => path.replace(/(\/[^/.]+)\.[^/]*$/, '$1');

const twins = new Map<string, string>();
for (const folder of FOLDERS) {
  for (const file of readdirSync(join(project, folder), { recursive: true, encoding: 'utf8' }).sort()) {
    const path = `${folder}/${file}`;
    twins.set(nameOf(path), `${twins.get(nameOf(path)) ?? ''} ${path}`);
  }
}

const filesBehind = ({ id, sourceCode }: { id: string; sourceCode: string }): string => {
  const folder = relative(project, dirname(id));
  return [...sourceCode.matchAll(IMPORTED)]
    .map(([, name]) => (name.startsWith('@/') ? `src/${name.slice(2)}` : join(folder, name)))
    .map((path) => twins.get(nameOf(path)) ?? '')
    .join();
};

/**
 * Vitest caches a transformed module, with its resolved imports, by the module's text. This adds the imported files to
 * the cache key, because an import resolves differently once a file has moved or got a twin for the other root.
 */
export const keyedByImports = (): Plugin => ({
  name: 'keyed-by-imports',
  configureVitest: ({ experimental_defineCacheKeyGenerator: define }) => define(filesBehind),
});
