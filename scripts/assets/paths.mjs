import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';

const here = dirname(fileURLToPath(import.meta.url));

export const ASSETS = join(here, '../../src/assets');
export const THEME = join(here, '../../src/theme');

export const packageFile = (path) => readFileSync(join(here, 'node_modules', path));

export function write(path, content) {
  mkdirSync(dirname(path), { recursive: true });
  writeFileSync(path, content);
}
