import { runInTurn } from './setup.mjs';

await runInTurn(
  'npm run lint',
  ['node_modules/@biomejs/biome/bin/biome', 'check', '--write', '.'],
  ['scripts/floors.mjs'],
  ['scripts/docs.mjs'],
  ['node_modules/knip/bin/knip.js', '--config', 'scripts/knip.config.ts'],
);
