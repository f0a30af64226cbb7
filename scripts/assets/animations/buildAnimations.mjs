/*
 * Writes the pulse and confetti animations as JSON, each to a file named by its key in documents.
 */
import { join } from 'node:path';
import { ASSETS, write } from '../paths.mjs';
import { confetti } from './confetti.mjs';
import { pulse } from './pulse.mjs';

export function buildAnimations() {
  const documents = {
    pulse,
    confetti,
  };
  for (const [name, document] of Object.entries(documents)) {
    write(join(ASSETS, `animations/${name}.json`), `${JSON.stringify(document)}\n`);
  }
}
