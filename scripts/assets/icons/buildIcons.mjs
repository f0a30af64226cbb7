/*
 * Builds the icon font from the list of glyphs, for phones and for the web, along with a selection
 * file and a TypeScript table of codes. Each drawing is put once on a square of 1024 with y
 * running down; the selection takes that path as it is, the font takes it flipped. Codes are given
 * out in a single pass, so font, selection and table agree. FontAwesome is cut down to the listed
 * letters and written beside it.
 */
import { join } from 'node:path';
import subsetFont from 'subset-font';
import svg2ttf from 'svg2ttf';
import svgpath from 'svgpath';
import wawoff2 from 'wawoff2';
import { ASSETS, packageFile, THEME, write } from '../paths.mjs';
import { fixedCodes, fontAwesomeCodes, glyphs } from './glyphNames.mjs';

const EM = 1024;
/** Depth below the letters' baseline. */
const DESCENT = EM * 0.0625;
const FIRST_FREE_CODE = 0xe900;

/**
 * A drawing is either a path, known by its leading M, or a weight and a name: 'fill/gift' reads
 * fill/gift-fill.svg, 'regular/gift' reads regular/gift.svg.
 */
const outline = (drawing) => {
  if (drawing.startsWith('M')) return drawing;
  const [weight, name] = drawing.split('/');
  const file = weight === 'regular' ? name : `${name}-${weight}`;
  const svg = packageFile(`@phosphor-icons/core/assets/${weight}/${file}.svg`).toString();
  // A glyph has one outline, so all paths of the icon are joined. Only path elements with `d` as
  // their first attribute are found.
  return [...svg.matchAll(/<path d="([^"]+)"/g)].map(([, path]) => path).join('');
};

/** Placeholders are drawn as wide as a picture and keep a quiet margin. */
const sizeOf = (name) => (name.startsWith('ph-') ? 0.42 : 1);

/**
 * At full size the square of 256 grows four times. A name with 'ph-' grows 0.42 * 4 = 1.68 times
 * and keeps a margin of 1024 * 0.58 / 2 = 296.96 on each side.
 */
function onGrid(name, drawing) {
  const size = sizeOf(name);
  const margin = (EM * (1 - size)) / 2;
  return svgpath(outline(drawing))
    .scale((size * EM) / 256)
    .translate(margin, margin)
    .abs()
    .round(1)
    .toString();
}

/**
 * Fixed codes are kept, and the other glyphs take the next free one from 0xe900 on. Their codes
 * depend on the order of `glyphs`: a new entry without a fixed code moves those behind it.
 */
function withCodes() {
  let next = FIRST_FREE_CODE;
  const taken = new Set(Object.values(fixedCodes));
  const free = () => {
    while (taken.has(next)) next++;
    return next++;
  };
  return Object.entries(glyphs).map(([name, drawing]) => ({
    name,
    path: onGrid(name, drawing),
    code: fixedCodes[name] ?? free(),
  }));
}

/**
 * Fonts count y upwards from the baseline, so each path is flipped and then raised by 1024 - 64 =
 * 960: the top edge lands at 960, the ascent, and the bottom edge at -64, the descent.
 */
const svgFont = (icons) => `<svg xmlns="http://www.w3.org/2000/svg"><defs>
<font id="varnel" horiz-adv-x="${EM}">
<font-face font-family="varnel" units-per-em="${EM}" ascent="${EM - DESCENT}" descent="${-DESCENT}"/>
<missing-glyph horiz-adv-x="${EM}"/>
${icons
  .map(({ name, path, code }) => {
    const upright = svgpath(path)
      .scale(1, -1)
      .translate(0, EM - DESCENT)
      .round(1)
      .toString();
    return `<glyph glyph-name="${name}" unicode="&#x${code.toString(16)};" horiz-adv-x="${EM}" d="${upright}"/>`;
  })
  .join('\n')}
</font></defs></svg>`;

/** The form in which icon editors exchange their fonts. */
const selection = (icons) => ({
  IcoMoonType: 'selection',
  icons: icons.map(({ name, path, code }, index) => ({
    icon: {
      paths: [path],
      attrs: [],
      isMulticolor: false,
      isMulticolor2: false,
      colorPermutations: {},
      tags: [name],
      grid: 0,
    },
    attrs: [],
    properties: { order: index + 1, id: index, name, prevSize: 32, code },
    setIdx: 0,
    setId: 19,
    iconIdx: index,
  })),
  height: EM,
  metadata: { name: 'varnel' },
  preferences: {
    showGlyphs: true,
    showCodes: true,
    showQuickUse: true,
    fontPref: {
      prefix: 'icon-',
      metadata: { fontFamily: 'varnel', majorVersion: 1, minorVersion: 0 },
      metrics: { emSize: EM, baseline: 6.25, whitespace: 50 },
      embed: false,
    },
  },
});

/**
 * Names with a hyphen or another sign are quoted, since they could not stand bare as keys.
 */
const table = (name, about, codes) =>
  `/** ${about} */\nexport const ${name} = {\n${Object.entries(codes)
    .map(([glyph, code]) => `  ${/^\w+$/.test(glyph) ? glyph : `'${glyph}'`}: 0x${code.toString(16)},`)
    .join('\n')}\n} as const;\n`;

export async function buildIcons() {
  const icons = withCodes();
  // A fixed time stamp keeps the moment of the build out of the font, so unchanged drawings give
  // unchanged bytes.
  const font = Buffer.from(svg2ttf(svgFont(icons), { ts: 0, version: '1.0' }).buffer);
  write(join(THEME, 'fonts/phone/varnel.ttf'), font);
  write(join(THEME, 'fonts/web/varnel.woff2'), Buffer.from(await wawoff2.compress(font)));
  write(join(ASSETS, 'icons/selection.json'), `${JSON.stringify(selection(icons))}\n`);

  const letters = String.fromCodePoint(...Object.values(fontAwesomeCodes));
  const stars = await subsetFont(packageFile('font-awesome/fonts/fontawesome-webfont.ttf'), letters, {
    targetFormat: 'sfnt',
  });
  write(join(THEME, 'fonts/phone/FontAwesome.ttf'), stars);
  write(join(THEME, 'fonts/web/FontAwesome.woff2'), Buffer.from(await wawoff2.compress(Buffer.from(stars))));

  const codes = Object.fromEntries(icons.map(({ name, code }) => [name, code]));
  write(
    join(THEME, 'glyphs.ts'),
    `// Written by scripts/assets.\n\n${table('glyphs', 'Places of the icons in the font "varnel". Names count letter by letter.', codes)}\n${table('fontAwesomeGlyphs', 'The few signs of FontAwesome: ratings and accordions.', fontAwesomeCodes)}`,
  );
}
