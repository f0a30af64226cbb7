/*
 * Draws every picture into the assets and writes two TypeScript tables, one with sizes and one
 * with requires. Name and size of each picture are noted in `folders` as its file is written, and
 * both tables are made from that list, so they match the files. Names are checked before any
 * folder is cleared. The trucks' GIFs follow last, since clearing img would delete them.
 */
import { rmSync } from 'node:fs';
import { join } from 'node:path';
import { ASSETS, THEME, write } from '../paths.mjs';
import { backgrounds, mirrored } from './backgrounds.mjs';
import { badges } from './badges.mjs';
import { concepts, signatures } from './concepts.mjs';
import { flags } from './flags.mjs';
import { payments } from './payments.mjs';
import { renderPng, toPng } from './render.mjs';
import { scenes } from './scenes.mjs';
import { signs } from './signs.mjs';
import { themed } from './themed.mjs';
import { trucks } from './trucks.mjs';

/** All pictures by folder. */
export const pictures = {
  img: { ...signs, ...scenes, ...themed, ...badges, ...backgrounds, ...payments, ...flags, ...signatures },
  ...Object.fromEntries(Object.entries(concepts).map(([folder, files]) => [`concepts/${folder}`, files])),
};

/**
 * A key such as 'placeholder-visual' needs quotes, while flagAE can stand bare.
 */
const name = (text) => (/^[A-Za-z_]\w*$/.test(text) ? text : `'${text}'`);

/**
 * A PNG is listed by its bare name, as in `flagAE: [48, 36]`, a GIF with its ending. A third
 * value, true, appears only for pictures in the shop's colour.
 */
const sizes = (folders) =>
  Object.entries(folders)
    .map(
      ([folder, files]) =>
        `  ${name(folder)}: {\n${files.map((file) => `    ${name(file.ending ? `${file.name}.${file.ending}` : file.name)}: [${file.width}, ${file.height}${file.isInShopColour ? ', true' : ''}],`).join('\n')}\n  },`,
    )
    .join('\n');

/** An entry as the formatter would write it. */
const required = (path) => {
  // The two parts come to 36 characters plus twice the path, so a path of up to 36 characters
  // stays on one line.
  const [key, value] = [`  '${path}': () =>`, `require('../../assets/${path}'),`];
  return key.length + value.length < 110 ? `${key} ${value}` : `${key}\n    ${value}`;
};

const requires = (folders) =>
  Object.entries(folders)
    .flatMap(([folder, files]) => files.map((file) => `${folder}/${file.name}.${file.ending ?? 'png'}`))
    .map(required)
    .join('\n');

/** Rejects names that differ only in capitals, because some file systems treat them as one file. */
function checkNames() {
  // Compares within one folder only; the same name may occur in several, as logo_en does.
  for (const [folder, files] of Object.entries(pictures)) {
    const seen = new Set();
    for (const file of Object.keys(files)) {
      if (seen.has(file.toLowerCase())) throw new Error(`Two files are called ${folder}/${file}`);
      seen.add(file.toLowerCase());
    }
  }
}

export async function buildPictures() {
  checkNames();
  const folders = {};
  for (const [folder, drawings] of Object.entries(pictures)) {
    // Clearing the folder removes pictures that are no longer drawn, and also anything put there
    // by hand.
    rmSync(join(ASSETS, folder), { recursive: true, force: true });
    folders[folder] = [];
    for (const [file, drawing] of Object.entries(drawings)) {
      const picture = drawing.isMirrored ? mirrored(drawing) : drawing;
      write(join(ASSETS, folder, `${file}.png`), await toPng(await renderPng(picture)));
      const { width, height, isInShopColour } = picture;
      folders[folder].push({ name: file, width, height, isInShopColour });
    }
  }
  // `gif` is split off so that the bytes stay out of the list. The ending is noted because the
  // tables take a file without one for a PNG.
  for (const { gif, ...truck } of await trucks()) {
    write(join(ASSETS, 'img', `${truck.name}.gif`), gif);
    folders.img.push({ ...truck, ending: 'gif' });
  }
  write(
    join(THEME, 'images/pictureSizes.ts'),
    `// Written by scripts/assets.\n\n/** Every picture of the app with its width and height in points, and whether it takes the shop's colour. */\nexport const pictureSizes = {\n${sizes(folders)}\n} as const;\n`,
  );
  write(
    join(THEME, 'images/pictureFiles.native.ts'),
    `// Written by scripts/assets.\n\n/** The bundler takes in what it finds here; a picture is only opened once it is asked for. */\nexport const pictureFiles: Record<string, () => number> = {\n${requires(folders)}\n};\n`,
  );
}
