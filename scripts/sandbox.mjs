import { serve } from '@hono/node-server';
import { runnerImport } from 'vite';

const port = Number(process.env.PORT ?? 8090);
const { module } = await runnerImport('./sandbox/program.ts');
serve({ fetch: module.createSandbox().fetch, port });
console.log(`sandbox http://localhost:${port}/sandbox`);
