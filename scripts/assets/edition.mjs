// Checks that src/assets was built from the current scripts/assets. Needs no packages.
import { createHash } from 'node:crypto';
import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join, relative } from 'node:path';
import { ASSETS, SOURCES } from './paths.mjs';

/**
 * The record lies inside the folder that it describes, so editionOf leaves it out; otherwise
 * writing it would change the hash it holds.
 */
const RECORD = join(SOURCES, 'built.txt');

/**
 * Sorted by name, so that the hash doesn't depend on the order in which the file system lists a
 * folder.
 */
const filesIn = (folder) =>
  readdirSync(folder, { withFileTypes: true })
    .filter(({ name }) => name !== 'node_modules' && !name.startsWith('.'))
    .sort((one, other) => (one.name < other.name ? -1 : 1))
    .flatMap((entry) =>
      entry.isDirectory() ? filesIn(join(folder, entry.name)) : [join(folder, entry.name)],
    );

/** A short hash of all files in the folder. */
export function editionOf(folder) {
  const hash = createHash('sha256');
  // The relative path is hashed along with the content, so renaming a file changes the edition
  // too.
  for (const file of filesIn(folder)) {
    if (file !== RECORD) hash.update(relative(folder, file)).update(readFileSync(file));
  }
  return hash.digest('hex').slice(0, 8);
}

const now = () => `${editionOf(SOURCES)} made ${editionOf(ASSETS)}\n`;

export const recordBuild = () => writeFileSync(RECORD, now());

// Runs only when node starts this module itself, not when the build imports it.
if (process.argv[1] === import.meta.filename && readFileSync(RECORD, 'utf8') !== now()) {
  console.log('src/assets is not up to date: cd scripts/assets && npm ci && npm run build');
  process.exitCode = 1;
}
