import { existsSync } from 'node:fs';
import { dirname, join, resolve } from 'node:path';
import type { KnipConfig } from 'knip';

/** A module can have one file for each root and platform. */
const ROOTS = ['', '.hybris', '.broadleaf'];
const SUFFIXES = ['', '.web', '.native'].flatMap((platform) => ROOTS.map((root) => platform + root));

function filesBehind(name: string, importer: string): string[] {
  const file = name.startsWith('@/') ? resolve('src', name.slice(2)) : join(dirname(importer), name);
  const isThere = (suffix: string) => ['.ts', '.tsx'].some((ending) => existsSync(file + suffix + ending));
  return SUFFIXES.filter(isThere).map((suffix) => name + suffix);
}

const IMPORT = /(?:\{([^{}]*)\} from |\* as \w+ from |import\()'([@.][^']*)'/g;

/** Adds the imports of all variants of a file, because knip follows only one or none. */
function withAllFiles(text: string, importer: string): string {
  const others: string[] = [];
  const read = text.replace(IMPORT, (part, names: string | undefined, name: string) => {
    const [first = name, ...more] = filesBehind(name, importer);
    for (const file of more) {
      others.push(
        names
          ? `import('${file}').then(({ ${names.replace(/\btype | as \w+/g, '')} }) => 0);`
          : `import * as all from '${file}'; Object.values(all);`,
      );
    }
    return part.replace(name, first);
  });
  return read + others.join('');
}

export default {
  entry: [
    '*.config.{ts,cjs}',
    'src/app/entry.ts',
    'src/**/*.test.{ts,tsx}',
    '{web,sandbox,scripts}/**/*.test.ts',
    'web/{app,gallery,host}/{main,host}.{ts,tsx}',
    'scripts/*.{mjs,ts}',
    'scripts/vite/{appConfig.ts,reactNativeWeb.js}',
    'scripts/{bench/bench,phone/tryOut}.ts',
    'scripts/bench/*/main.{ts,tsx}',
    'sandbox/{program.ts,contract/writePage.ts,services/video/recordFilms.mjs}',
  ],
  project: ['{src,web,sandbox,scripts,e2e}/**/*.{ts,tsx,mjs,js}'],
  ignore: ['scripts/assets/**'],
  compilers: { ts: withAllFiles, tsx: withAllFiles },
  // Started by its path.
  ignoreDependencies: ['@biomejs/biome'],
  // A second name for an export can be intended.
  exclude: ['duplicates'],
  vitest: false,
  metro: false,
  playwright: { config: 'e2e/playwright.config.ts' },
} satisfies KnipConfig;
