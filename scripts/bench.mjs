import { installPackages, provideBrowser } from './setup.mjs';

// One part of the figures: "size" looks at the first scripts only, "start" at the way to the first screens.
const part = process.argv[2];
await installPackages();
const { buildWeb } = await import('./build.mjs');
await buildWeb();
// Else the pages beside the app would carry the libraries' slow development builds.
process.env.NODE_ENV = 'production';
const { runnerImport } = await import('vite');
const { module } = await runnerImport('./scripts/bench/bench.ts');
const isWithin =
  part === 'size' ? await module.benchEntries() : await module.bench(await provideBrowser(), part);
process.exit(isWithin ? 0 : 1);
