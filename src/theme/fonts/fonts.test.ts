import { readdirSync, readFileSync } from 'node:fs';
import { Resvg } from '@resvg/resvg-js';
import { beforeEach, expect, test } from 'vitest';
import { conceptThemes } from '@/config/conceptThemes';
import { runAs } from '@/testing/runAs';
import { fontAwesomeGlyphs, glyphs } from '../glyphs';
import { theme } from '../theme';
import { designTokens } from '../tokens/designToken';

const folder = `${process.cwd()}/src/theme/fonts/phone`;
const FAMILY = 1;
const FACE = 6;

/** The names of a font file by which iOS finds it. */
function namesIn(file: string): string[] {
  const font = readFileSync(`${folder}/${file}`);
  const tables = Array.from({ length: font.readUInt16BE(4) }, (_, at) => 12 + 16 * at);
  const entry = tables.find((at) => font.toString('latin1', at, at + 4) === 'name')!;
  const start = font.readUInt32BE(entry + 8);
  const texts = start + font.readUInt16BE(start + 4);
  return Array.from({ length: font.readUInt16BE(start + 2) }, (_, at) => start + 6 + 12 * at)
    .filter((at) => [FAMILY, FACE].includes(font.readUInt16BE(at + 6)))
    .map((at) => {
      const text = texts + font.readUInt16BE(at + 10);
      return font.toString('latin1', text, text + font.readUInt16BE(at + 8)).replaceAll('\0', '');
    });
}

const files = readdirSync(folder);
const fontNames = {
  android: new Set(files.map((file) => file.replace('.ttf', ''))),
  ios: new Set(files.flatMap(namesIn)),
};

beforeEach(() => runAs());

test.each(['android', 'ios'] as const)('every font family in use exists on %s', (os) => {
  const usedFamilies = new Set(['Lato-Regular', 'PlusJakartaSans-Regular', 'varnel', 'FontAwesome']);
  for (const concept of Object.keys(conceptThemes))
    for (const isRTL of [false, true]) {
      runAs({ concept, isRTL, os });
      const { english, arabic } = theme.font.fontFamilies;
      for (const family of Object.values({ ...designTokens().font })) usedFamilies.add(family);
      for (const family of [...Object.values(english), ...Object.values(arabic)]) usedFamilies.add(family);
    }
  expect([...usedFamilies].filter((family) => !fontNames[os].has(family))).toEqual([]);
  expect(usedFamilies.size).toBeGreaterThan(25);
});

/** The bounding box of what is drawn; undefined for an empty drawing. */
function inkOf(content: string, font?: string): number[] | undefined {
  const drawing = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 1024 1024">${content}</svg>`;
  const fontFiles = font ? [`${folder}/${font}.ttf`] : [];
  const box = new Resvg(drawing, { font: { fontFiles, loadSystemFonts: false } }).getBBox();
  return box && [box.x, box.y, box.width, box.height];
}

const glyphInk = (code: number, font: string) =>
  inkOf(`<text y="960" font-size="1024" font-family="${font}">&#${code};</text>`, font);

test('the icon font has the designed icon at each code that the app uses', () => {
  const selection = readFileSync(`${process.cwd()}/src/assets/icons/selection.json`, 'utf8');
  const icons: { icon: { paths: string[] }; properties: { name: string } }[] = JSON.parse(selection).icons;
  expect(icons.map(({ properties }) => properties.name).sort()).toEqual(Object.keys(glyphs).sort());
  for (const { icon, properties } of icons) {
    const designed = inkOf(icon.paths.map((d) => `<path d="${d}"/>`).join(''))!;
    const drawn = glyphInk(glyphs[properties.name as keyof typeof glyphs], 'varnel');
    const gaps = designed.map((value, at) => Math.abs(value - (drawn?.[at] ?? 1e4)));
    expect(Math.max(...gaps), properties.name).toBeLessThan(12);
  }
  for (const [name, code] of Object.entries(fontAwesomeGlyphs))
    expect(glyphInk(code, 'FontAwesome'), name).toBeDefined();
});
