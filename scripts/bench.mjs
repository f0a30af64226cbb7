import { installPackages, provideBrowser } from './setup.mjs';

// Part of the figures: "size" measures the first scripts only, "start" the way to the first screens.
const part = process.argv[2];
await installPackages();
const { buildWeb } = await import('./build.mjs');
await buildWeb();
// Without this, the pages beside the app would contain the libraries' slow development builds.
process.env.NODE_ENV = 'production';
const { runnerImport } = await import('vite');
const { module } = await runnerImport('./scripts/bench/bench.ts');
const isWithin =
  part === 'size' ? await module.benchEntries() : await module.bench(await provideBrowser(), part);
process.exit(isWithin ? 0 : 1);
