import { readFileSync } from 'node:fs';
import { gzipSync } from 'node:zlib';
import { type Root, webBuild } from '../vite/appConfig';

/** Kilobytes that a root's page asks for before it runs: its entry script and what that imports at once. */
export function entrySize(root: Root): number {
  const folder = `${webBuild}/${root}/`;
  const page = readFileSync(`${folder}index.html`, 'utf8');
  const scripts = [...page.matchAll(/(?:src|href)="\/\w+\/(assets\/[^"]+\.js)"/g)].map(([, path]) => path);
  return scripts.reduce((sum, path) => sum + gzipSync(readFileSync(folder + path)).length, 0) / 1000;
}
