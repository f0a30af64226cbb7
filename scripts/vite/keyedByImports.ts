import { readdirSync } from 'node:fs';
import { dirname, join, relative } from 'node:path';
import { fileURLToPath } from 'node:url';
import type { Plugin } from 'vitest/config';

const project = fileURLToPath(new URL('../..', import.meta.url));
const FOLDERS = ['src', 'sandbox', 'scripts', 'web'];
const IMPORTED = /['"]((?:@|\.\.?)\/[^'"\n]+)['"]/g;

/** "a/X" for "a/X.ts", "a/X.hybris.ts" and "a/X.web.tsx": any of them may answer to that name. */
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
 * Vitest keeps a transformed module by its text, with the files that its imports led to. They lead elsewhere when
 * a file has moved or got a twin for the other root: so these files count too.
 */
export const keyedByImports = (): Plugin => ({
  name: 'keyed-by-imports',
  configureVitest: ({ experimental_defineCacheKeyGenerator: define }) => define(filesBehind),
});
