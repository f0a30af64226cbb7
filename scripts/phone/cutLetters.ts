import { readFileSync } from 'node:fs';
import { Resvg } from '@resvg/resvg-js';
import { isText, type SeenView } from './ViewNode';

/** Distances above and below the base line, as parts of the font size. */
type Reach = [above: number, below: number];

const SIZE = 1000;
/** Points that nobody misses. */
const TOLERANCE = 0.75;

/** The height that a font claims for its lines. */
function lineOf(file: string): Reach {
  const font = readFileSync(file);
  const table = (tag: string) => font.readUInt32BE(font.indexOf(tag, 12, 'latin1') + 8);
  const part = (at: number) => font.readInt16BE(table('hhea') + at) / font.readUInt16BE(table('head') + 18);
  return [part(4), -part(6)];
}

/** How far the drawn letters really reach. */
function reachOf(letters: string, file: string): Reach {
  const text = letters.replace(/[<&]/g, '');
  const drawing = `<svg xmlns="http://www.w3.org/2000/svg"><text font-size="${SIZE}">${text}</text></svg>`;
  const box = new Resvg(drawing, { font: { fontFiles: [file], loadSystemFonts: false } }).getBBox();
  return box ? [-box.y / SIZE, (box.y + box.height) / SIZE] : [0, 0];
}

/**
 * Points of the letters outside of their line, where a phone draws nothing. What the line lacks to the font's own height
 * is missing above the letters on an iPhone, and on Android half above and half below them.
 */
function cutOff(letters: string, file: string, size: number, line: number, os: 'android' | 'ios'): number {
  const [above, below] = lineOf(file);
  const [high, low] = reachOf(letters, file);
  const lack = above + below - line / size;
  const lackBelow = os === 'android' || lack < 0 ? lack / 2 : 0;
  return size * Math.max(high - above + lack - lackBelow, low - below + lackBelow);
}

/** Texts that were measured. Most stay on the screen for many steps. */
const measuredTexts = new Map<string, boolean>();

/** Whether letters lose their dots or signs, because they are higher or lower than their line. */
export function areLettersCut({ path, ...text }: SeenView, os: 'android' | 'ios'): boolean {
  const styles = [...path.filter(isText), text].map(({ props }) => props);
  const { fontFamily, fontSize, lineHeight } = Object.assign({}, ...styles);
  const letters = text.children.map(({ props }) => props.text ?? '').join('');
  // Icons are no letters.
  if (!isText(text) || !fontFamily || !lineHeight || !/\p{L}/u.test(letters)) return false;
  const key = [letters, fontFamily, fontSize, lineHeight].join();
  // iOS knows this regular face by its family's name.
  const file = `src/theme/fonts/phone/${fontFamily === 'NotoKufiArabic' ? 'NotoKufiArabic-Regular' : fontFamily}.ttf`;
  const isCut = measuredTexts.get(key) ?? cutOff(letters, file, fontSize, lineHeight, os) > TOLERANCE;
  measuredTexts.set(key, isCut);
  return isCut;
}
