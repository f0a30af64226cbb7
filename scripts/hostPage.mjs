// Keeps the declarations on the host engineer's page those of the code: each block names the file that it shows.
import { readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { project } from './tools.mjs';

const page = join(project, 'docs/host.md');
const BLOCK = /```ts (\S+)\n[\s\S]*?```/g;

/** The file without the parts that only its neighbours need. */
const shown = (file) =>
  readFileSync(join(project, file), 'utf8')
    .replace(/^import [\s\S]*?;\n/gm, '')
    .replace(
      /\n(?:\/\*\*.*\*\/\n)?(?:type CallsOf|export type KitCall|export class|export default)[\s\S]*/,
      '\n',
    )
    .trim();

const before = readFileSync(page, 'utf8');
const now = before.replace(BLOCK, (_, file) => `\`\`\`ts ${file}\n${shown(file)}\n\`\`\``);
if (now !== before) {
  if (process.argv.includes('--check')) {
    console.log('docs/host.md shows older declarations than the code has: "npm run lint" renews them');
    process.exit(1);
  }
  writeFileSync(page, now);
}
