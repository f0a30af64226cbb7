// Serves the last build. Journeys run against it.
import { runnerImport } from 'vite';

const port = Number(process.env.PORT ?? 8080);
const { module } = await runnerImport('./scripts/serve.ts');
await module.serveBuild(port);
console.log(`ready http://localhost:${port}`);
