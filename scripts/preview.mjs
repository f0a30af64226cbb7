// Serves the last build. Journeys run against it.
import { runnerImport } from 'vite';
import { freePort } from './tools.mjs';

const port = await freePort(8080);
const { module } = await runnerImport('./scripts/serve.ts');
await module.serveBuild(port);
console.log(`ready http://localhost:${port}`);
