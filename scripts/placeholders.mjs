// Names the screens that still show a placeholder.
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { project } from './tools.mjs';

const read = (name) => readFileSync(join(project, 'src/app/navigation', name), 'utf8');
const namesIn = (text, pattern) => [...text.matchAll(pattern)].map(([, name]) => name);

const files = ['screens.ts', 'rootScreens.hybris.ts', 'rootScreens.broadleaf.ts'];
const built = new Set(namesIn(files.map(read).join('\n'), /^ {2}(\w+): \(\) =>/gm));
const left = namesIn(read('ScreenKey.ts'), /\| '(\w+)'/g).filter((name) => !built.has(name));

console.log(left.join('\n') || 'Every screen is built.');
console.log(`${left.length} left, ${built.size} built`);
