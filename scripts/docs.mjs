// Updates the generated parts of docs/host.md (declarations) and docs/services.md (the calls of each service).
import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { runnerImport } from 'vite';
import { project } from './tools.mjs';

const isCheck = process.argv.includes('--check');
const read = (file) => readFileSync(join(project, file), 'utf8');

function renew(page, change) {
  const oldText = read(page);
  const newText = change(oldText);
  if (newText === oldText) return;
  if (isCheck) {
    console.log(`${page} is older than the code: "npm run lint" renews it`);
    process.exitCode = 1;
  } else writeFileSync(join(project, page), newText);
}

/** The file without imports and the parts that only the app uses. */
const publicPart = (file) =>
  read(file)
    .replace(/^import [\s\S]*?;\n/gm, '')
    .replace(
      /\n(?:\/\*\*.*\*\/\n)?(?:type CallsOf|export type KitCall|export class|export default)[\s\S]*/,
      '\n',
    )
    .trim();

const BLOCK = /```ts (\S+)\n[\s\S]*?```/g;
renew('docs/host.md', (text) =>
  text.replace(BLOCK, (_, file) => `\`\`\`ts ${file}\n${publicPart(file)}\n\`\`\``),
);

const sources = readdirSync(join(project, 'src'), { recursive: true }).filter(
  (file) => /\.tsx?$/.test(file) && !/\.test\.|^testing/.test(file),
);
const appWords = new Set(sources.flatMap((file) => read(join('src', file)).match(/[\w$-]+/g) ?? []));
const { module } = await runnerImport(join(project, 'sandbox/contract/writePage.ts'));
const { first, chapters, complaints } = module.writePage(appWords);
if (complaints.length > 0) {
  console.log(complaints.join('\n'));
  process.exitCode = 1;
}
const CHAPTERS = /(<!-- From here on written by "npm run lint" .*-->\n)[\s\S]*/;
const FIRST = /(<!-- Written from sandbox\/contract\/confirmFirst.ts -->\n)[\s\S]*?(?=\n#)/;
renew('docs/services.md', (text) =>
  text
    .replace(CHAPTERS, (_, line) => `${line}\n${chapters}\n`)
    .replace(FIRST, (_, line) => `${line}\n${first}\n`),
);
