import { readFileSync } from 'node:fs';
import { gzipSync } from 'node:zlib';
import { type Root, webBuild } from '../vite/appConfig';

/** Kilobytes of scripts that a root's page preloads: the entry's chunks, and those that every start needs next. */
export function entrySize(root: Root): number {
  const folder = `${webBuild}/${root}/`;
  const page = readFileSync(`${folder}index.html`, 'utf8');
  const scripts = [...page.matchAll(/href="[^"]*(assets\/[^"]+\.js)"/g)].map(([, path]) => path);
  return scripts.reduce((sum, path) => sum + gzipSync(readFileSync(folder + path)).length, 0) / 1000;
}
