import { installPackages, provideBrowser } from './setup.mjs';
import { checkArguments, freePort } from './tools.mjs';

await installPackages();
// Without this, the pages beside the app would contain the libraries' slow development builds.
process.env.NODE_ENV = 'production';
const { runnerImport } = await import('vite');
const { module } = await runnerImport('./scripts/bench/bench.ts');
const [part] = checkArguments('npm run bench', module.parts);
const port = await freePort(8197);
const { buildWeb } = await import('./build.mjs');
await buildWeb();
const isWithin =
  part === 'size' ? await module.benchEntries() : await module.bench(await provideBrowser(), port, part);
process.exit(isWithin ? 0 : 1);
