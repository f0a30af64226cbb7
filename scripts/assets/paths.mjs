/*
 * Gives the other scripts their folders and file access, counted from this folder and not from the
 * working directory. `write` creates missing folders and replaces existing files.
 */
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';

export const SOURCES = dirname(fileURLToPath(import.meta.url));

export const ASSETS = join(SOURCES, '../../src/assets');
export const THEME = join(SOURCES, '../../src/theme');

export const packageFile = (path) => readFileSync(join(SOURCES, 'node_modules', path));

export function write(path, content) {
  mkdirSync(dirname(path), { recursive: true });
  writeFileSync(path, content);
}
