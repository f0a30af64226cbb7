import { createHash } from 'node:crypto';
import { readdirSync, readFileSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { buildAnimations } from './animations/buildAnimations.mjs';
import { buildFonts } from './fonts/buildFonts.mjs';
import { buildIcons } from './icons/buildIcons.mjs';
import { ASSETS, THEME, write } from './paths.mjs';
import { buildPictures } from './pictures/buildPictures.mjs';

const steps = { fonts: buildFonts, icons: buildIcons, animations: buildAnimations, pictures: buildPictures };

const filesIn = (folder) =>
  readdirSync(folder)
    .sort()
    .flatMap((name) => {
      const path = join(folder, name);
      return statSync(path).isDirectory() ? filesIn(path) : [path];
    });

/** Browsers keep a picture by its address, so the address says which edition it is. */
function writeEdition() {
  const hash = createHash('sha256');
  for (const file of filesIn(ASSETS)) hash.update(readFileSync(file));
  const edition = hash.digest('hex').slice(0, 8);
  write(
    join(THEME, 'images/assetEdition.ts'),
    `// Written by scripts/assets.\n\nexport const assetEdition = '${edition}';\n`,
  );
}

const wanted = process.argv.slice(2);
for (const [name, build] of Object.entries(steps)) {
  if (wanted.length && !wanted.includes(name)) continue;
  console.log(`${name} …`);
  await build();
}
writeEdition();
