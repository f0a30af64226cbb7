import { fileURLToPath } from 'node:url';
import react from '@vitejs/plugin-react';
import type { InlineConfig } from 'vite';
import { firstSight } from './firstSight.ts';
import { oneByte } from './oneByte.ts';
import { packed } from './packed.ts';

export type Root = 'hybris' | 'broadleaf';
export const ROOTS: Root[] = ['hybris', 'broadleaf'];

const file = (path: string) => fileURLToPath(new URL(`../../${path}`, import.meta.url));

/** Folder of the web builds. */
export const webBuild = file('build/web');

/** File endings, the most specific first: platform and root, root, platform, plain. */
export const extensionsFor = (root: Root) =>
  [`.web.${root}`, `.${root}`, '.web', ''].flatMap((suffix) =>
    ['.tsx', '.ts', '.jsx', '.js'].map((ending) => suffix + ending),
  );

export const alias = {
  '@': file('src'),
  'react-native': file('scripts/vite/reactNativeWeb.js'),
};

const atOnce = ['$initial' as const];

/**
 * Scripts are grouped into one chunk for each step of the start, and one for those that screens share. A hundred small
 * chunks would load more slowly.
 */
const groups = [
  // Both request the configuration. As two chunks, they are compiled in parallel.
  { name: 'requests', test: /node_modules[\\/](axios|i18next)[\\/]/, priority: 10 },
  { name: 'first', test: /app[\\/](index\.html|main\.ts|firstRequests\.ts)$/, priority: 9 },
  { name: 'react', test: /node_modules[\\/](react|react-dom|scheduler)[\\/]/, tags: atOnce, priority: 8 },
  { name: 'libraries', test: /node_modules/, tags: atOnce, priority: 7 },
  { name: 'base', tags: atOnce, priority: 6 },
  { name: 'launch', test: /(app[\\/]launch[\\/]LaunchScreen|CountryLanguageScreen)/, priority: 5 },
  // Scripts that request the session and the first page load before those that render it.
  { name: 'shop', test: /(watchShop|departmentLoader)\.ts$/, priority: 4 },
  { name: 'home', test: /HomeScreen\.tsx$/, priority: 3 },
  {
    name: 'around',
    test: /(PersonalSlots|loadPersonalPage|NotificationSaga|BasketBadge)\.tsx?$|analytics[\\/](trackers|performance)/,
    priority: 2,
  },
  // In one chunk, because modules that import each other would fail in separate ones.
  { name: 'parts', minShareCount: 2, priority: 0 },
];

export function appConfig(root: Root, isDevelopment = false): InlineConfig {
  const extensions = extensionsFor(root);
  const shared = {
    base: `/${root}/`,
    define: { __DEV__: String(isDevelopment), global: 'globalThis' },
    resolve: { alias, extensions },
  };
  return {
    ...shared,
    configFile: false,
    root: file('web/app'),
    // Pictures are loaded by name, not imported.
    publicDir: file('src/assets'),
    cacheDir: file(`node_modules/.vite/${root}`),
    // No fast refresh for files that create the store or render only once: changes in them reload the page.
    plugins: [
      react({ exclude: [/node_modules/, /(app\/Root|gallery\/main)\.tsx$/] }),
      firstSight(shared),
      oneByte(),
      packed(),
    ],
    optimizeDeps: { entries: 'index.html', rolldownOptions: { resolve: { extensions } } },
    build: {
      outDir: `${webBuild}/${root}`,
      emptyOutDir: true,
      // Those of fonts, icons and pictures are in LICENCES.md.
      license: { fileName: 'LICENCES-packages.md' },
      target: 'es2022',
      // Preload links would cost the first screen more time than they save.
      modulePreload: false,
      chunkSizeWarningLimit: 2000,
      // Modules that load both on demand and at once are intended.
      rolldownOptions: {
        input: [file('web/app/index.html'), file('web/app/start.ts')],
        checks: { ineffectiveDynamicImport: false },
        output: { codeSplitting: { groups } },
      },
      reportCompressedSize: false,
    },
  };
}

export function hostConfig(): InlineConfig {
  return {
    configFile: false,
    root: file('web/host'),
    publicDir: false,
    cacheDir: file('node_modules/.vite/host'),
    resolve: { alias },
    build: {
      outDir: `${webBuild}/host`,
      emptyOutDir: true,
      target: 'es2022',
      reportCompressedSize: false,
    },
  };
}
