// Serves the build for the journeys, and renews it first when a source has changed.
import { runnerImport } from 'vite';
import { buildWeb, isWebBuilt } from './build.mjs';
import { freePort } from './tools.mjs';

const port = await freePort(8191, 'E2E_PORT');
if (!isWebBuilt()) await buildWeb();
const { module } = await runnerImport('./scripts/serve.ts');
await module.serveBuild(port);
console.log(`ready http://localhost:${port}`);
