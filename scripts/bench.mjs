import { installPackages, provideBrowser } from './setup.mjs';

// "npm run bench size" looks at the entry scripts only.
const isSizeOnly = process.argv[2] === 'size';
await installPackages();
const { buildWeb } = await import('./build.mjs');
await buildWeb();
// Else the pages beside the app would carry the libraries' slow development builds.
process.env.NODE_ENV = 'production';
const { runnerImport } = await import('vite');
const { module } = await runnerImport('./scripts/bench/bench.ts');
const isWithin = isSizeOnly ? await module.benchEntries() : await module.bench(await provideBrowser());
process.exit(isWithin ? 0 : 1);
