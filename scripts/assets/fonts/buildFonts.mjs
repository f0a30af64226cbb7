import { join } from 'node:path';
import subsetFont from 'subset-font';
import wawoff2 from 'wawoff2';
import { packageFile, THEME, write } from '../paths.mjs';
import { arabic, fontAlias, latin, phoneFamilies, wholeLato } from './faces.mjs';
import { renameFont } from './renameFont.mjs';
import { widenSpace } from './widenSpace.mjs';

const range = (from, to) =>
  Array.from({ length: to - from + 1 }, (_, index) => String.fromCodePoint(from + index)).join('');

const LATIN = `${range(0x20, 0x7e)}${range(0xa0, 0xff)}ŒœŠšŽžŸ–—‘’‚“”„†•…‰‹›₹€™←→−≤≥✓`;
const ARABIC = `${range(0x600, 0x6ff)}${range(0x200c, 0x200f)}${LATIN}`;

async function readFont(path) {
  const bytes = packageFile(path);
  return path.endsWith('.woff2') ? Buffer.from(await wawoff2.decompress(bytes)) : bytes;
}

/** The name inside the font file, which differs for the browser's reduced Lato. */
const insideName = (name) =>
  name in wholeLato ? { 1: 'Varnel Latin', 4: 'Varnel Latin', 6: name.replace('Lato', 'VarnelLatin') } : {};

const aliasesOf = (name) => Object.keys(fontAlias).filter((alias) => fontAlias[alias] === name);

/** Android finds a font by its file's name, iOS by the names inside: 6 is the face's own, 1 its family's. */
async function writeForPhones(name, subset) {
  if (name in wholeLato)
    return write(join(THEME, `fonts/phone/${name}.ttf`), await readFont(wholeLato[name]));
  const names = name.startsWith('Tajawal') ? aliasesOf(name) : [name];
  for (const known of names) {
    const family = phoneFamilies.find((start) => known.startsWith(start));
    const changes = family ? { 1: family, 6: known } : { 6: known };
    write(join(THEME, `fonts/phone/${known}.ttf`), renameFont(subset, changes));
  }
}

const face = (family, file, ...rules) =>
  [
    '@font-face {',
    `  font-family: "${family}";`,
    `  src: url("./${file}.woff2") format("woff2");`,
    '  font-display: swap;',
    ...rules.filter(Boolean).map((rule) => `  ${rule}`),
    '}',
  ].join('\n');

/** Lets browsers compute a bold face from a regular one, but not make a bold face bolder. */
const weight = (name) => (/-(Regular|Light)$|^NotoKufiArabic$/.test(name) ? '' : 'font-weight: 1 1000;');
const ARABIC_LETTERS = 'unicode-range: U+0600-06FF, U+FB50-FDFF, U+FE70-FEFF;';

/** Browsers load a face only when a text uses it, such as the Arabic one for an Arabic name. */
const styleSheet = () =>
  [
    ...Object.keys(latin).flatMap((name) => {
      const companion = /Regular|Medium/.test(name) ? 'NotoKufiArabic-Regular' : 'NotoKufiArabic-Bold';
      return [face(name, name, weight(name)), face(name, companion, weight(name), ARABIC_LETTERS)];
    }),
    ...Object.keys(arabic)
      .filter((name) => !name.startsWith('Tajawal'))
      .map((name) => face(name, name, weight(name))),
    ...Object.entries(fontAlias).map(([name, file]) => face(name, file, weight(name))),
    face('varnel', 'varnel', 'font-weight: 1 1000;'),
    face('FontAwesome', 'FontAwesome', 'font-weight: 1 1000;'),
  ].join('\n');

export async function buildFonts() {
  for (const [name, path] of Object.entries({ ...latin, ...arabic })) {
    const isLatin = name in latin;
    const cut = Buffer.from(
      await subsetFont(await readFont(path), isLatin ? LATIN : ARABIC, {
        targetFormat: 'sfnt',
        noLayoutClosure: isLatin,
      }),
    );
    const subset = name.startsWith('PlusJakarta') ? widenSpace(cut, 0.25) : cut;
    await writeForPhones(name, subset);
    const forBrowsers = await wawoff2.compress(renameFont(subset, insideName(name)));
    write(join(THEME, `fonts/web/${name}.woff2`), Buffer.from(forBrowsers));
  }
  write(join(THEME, 'fonts/web/fonts.css'), `${styleSheet()}\n`);
}
