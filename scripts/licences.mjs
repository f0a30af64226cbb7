import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { project } from './tools.mjs';

const PACKAGE = /^.*node_modules\/(?:@[^/]+\/)?[^/]+/;

function noticeOf(folder) {
  const { name, version, license, author } = JSON.parse(readFileSync(join(folder, 'package.json'), 'utf8'));
  const texts = readdirSync(folder).filter((file) => /^(licen[cs]e|notice)/i.test(file));
  const notice = texts.map((file) => readFileSync(join(folder, file), 'utf8').trim());
  // Some packages only name their licence.
  if (texts.length === 0) notice.push([license, author?.name ?? author].filter(Boolean).join(', '));
  return `## ${name} ${version}\n\n${notice.join('\n\n')}\n`;
}

/** The licence texts of fonts, icons and pictures, and of every package that has a file among these sources. */
export function licencesOf(sources) {
  const folders = new Set(sources.flatMap((file) => PACKAGE.exec(file) ?? []));
  const pictures = readFileSync(join(project, 'src/assets/LICENCES.md'), 'utf8');
  return [pictures, '# Licences of packages\n', ...[...folders].sort().map(noticeOf)].join('\n');
}
