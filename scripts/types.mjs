import { runInTurn } from './setup.mjs';

const compiler = 'node_modules/typescript/bin/tsc';
await runInTurn(
  'npm run types',
  [compiler, '-p', 'tsconfig.json'],
  [compiler, '-p', 'tsconfig.broadleaf.json'],
);
