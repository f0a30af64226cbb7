import { installPackages, provideBrowser } from './setup.mjs';

await installPackages();
const browser = await provideBrowser();
const { buildWeb } = await import('./build.mjs');
await buildWeb();
const { runnerImport } = await import('vite');
const { module } = await runnerImport('./scripts/bench/bench.ts');
process.exit((await module.bench(browser)) ? 0 : 1);
