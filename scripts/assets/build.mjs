/*
 * Builds the assets, either all kinds or those named on the command line. Afterwards it hashes the
 * whole result into a source file of the theme, even when just one kind was built.
 */
import { join } from 'node:path';
import { buildAnimations } from './animations/buildAnimations.mjs';
import { editionOf, recordBuild } from './edition.mjs';
import { buildFonts } from './fonts/buildFonts.mjs';
import { buildIcons } from './icons/buildIcons.mjs';
import { ASSETS, THEME, write } from './paths.mjs';
import { buildPictures } from './pictures/buildPictures.mjs';

const steps = { fonts: buildFonts, icons: buildIcons, animations: buildAnimations, pictures: buildPictures };

const wanted = process.argv.slice(2);
// No names at all pass this check too, and mean a full build.
if (!wanted.every((name) => name in steps)) {
  console.error(`npm run build [${Object.keys(steps).join(' | ')}]`);
  process.exit(1);
}
// The order is that of steps, not of the arguments: "pictures fonts" builds the fonts first.
for (const [name, build] of Object.entries(steps)) {
  if (wanted.length && !wanted.includes(name)) continue;
  console.log(`${name} …`);
  await build();
}
// Browsers cache a picture by its address, so the address contains the edition.
write(
  join(THEME, 'images/assetEdition.ts'),
  `// Written by scripts/assets.\n\nexport const assetEdition = '${editionOf(ASSETS)}';\n`,
);
// Only a full build is recorded.
if (!wanted.length) recordBuild();
