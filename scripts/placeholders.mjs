// Names what the app still lacks: screens that show a placeholder, and what features ask of others to come.
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { project } from './tools.mjs';

const source = join(project, 'src');
const read = (file) => readFileSync(join(source, file), 'utf8');
const found = (text, pattern) => [...text.matchAll(pattern)].map(([, ...groups]) => groups);

const tables = ['screens.ts', 'rootScreens.hybris.ts', 'rootScreens.broadleaf.ts'];
const built = new Set(
  tables.flatMap((file) => found(read(`app/navigation/${file}`), /^ {2}(\w+): \(\) =>/gm)).flat(),
);
const screens = found(read('navigation/ScreenKey.ts'), /\| '(\w+)'/g)
  .flat()
  .filter((name) => !built.has(name));

const seams = readdirSync(source, { recursive: true })
  .filter((file) => /toCome\.ts$/.test(file))
  .flatMap((file) =>
    found(read(file), /stillToCome\(\s*'([^']+)',\s*'([^']+)'/g).map(
      ([feature, what]) => `${feature}: ${what} (src/${file})`,
    ),
  )
  .sort();

console.log(`Screens to come: ${screens.length}, built: ${built.size}\n${screens.join(' ')}\n`);
console.log(`Waiting for a feature: ${seams.length}\n${seams.join('\n')}`);
