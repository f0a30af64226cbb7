import { readFileSync } from 'node:fs';
import { isText, type SeenView } from './ViewNode';

/** Distances above and below the base line, as parts of the font size. */
type Reach = [above: number, below: number];

const lines = new Map<string, Reach>();

/** The height that a font claims for its lines. */
function lineOf(family: string): Reach {
  const known = lines.get(family);
  if (known) return known;
  // iOS knows this regular face by its family's name.
  const file = family === 'NotoKufiArabic' ? 'NotoKufiArabic-Regular' : family;
  const font = readFileSync(`src/theme/fonts/phone/${file}.ttf`);
  const table = (tag: string) => font.readUInt32BE(font.indexOf(tag, 12, 'latin1') + 8);
  const part = (at: number) => font.readInt16BE(table('hhea') + at) / font.readUInt16BE(table('head') + 18);
  const line: Reach = [part(4), -part(6)];
  lines.set(family, line);
  return line;
}

/** How far letters reach: alefs with a sign are the highest, and the dots of a last ي the lowest. */
const reachOf = (text: string): Reach => [
  /[آأ]|ًا/.test(text) ? 0.97 : 0.77,
  /ي(?!\p{L})/u.test(text) ? 0.45 : 0.2,
];

/** Points that nobody misses. */
const TOLERANCE = 0.75;

/**
 * Whether letters are higher or lower than their line, outside of which a phone draws nothing. What the line lacks to the
 * font's own height is missing above the letters on an iPhone, and on Android half above and half below them.
 */
export function areLettersCut({ path, ...text }: SeenView, os: 'android' | 'ios'): boolean {
  const styles = [...path.filter(isText), text].map(({ props }) => props);
  const { fontFamily, fontSize, lineHeight } = Object.assign({}, ...styles);
  const letters = text.children.map(({ props }) => props.text).join('');
  // Icons are no letters.
  if (!isText(text) || !fontFamily || !lineHeight || !/\p{L}/u.test(letters)) return false;
  const [above, below] = lineOf(fontFamily);
  const [high, low] = reachOf(letters);
  const lack = above + below - lineHeight / fontSize;
  const lackBelow = os === 'android' || lack < 0 ? lack / 2 : 0;
  return Math.max(high - above + lack - lackBelow, low - below + lackBelow) * fontSize > TOLERANCE;
}
