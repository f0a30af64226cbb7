import type { ReactNode } from 'react';
import { PixelRatio, type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { I18nService } from '@/i18n/I18nService';
import { Drawing } from '@/platform/Drawing';
import { conceptColours } from '@/theme/conceptColours';
import { legible } from '@/theme/legible';
import { perSetting } from '@/theme/perSetting';
import { theme } from '@/theme/theme';

/** Font size and line height, in points. */
const SIZES = {
  smaller: [11, 16],
  small: [12, 18],
  regular: [14, 20],
  increasedRegular: [15, 22],
  medium: [16, 24],
  large: [18, 26],
  extraLarge: [22, 30],
} as const;

const WEIGHTS = {
  normal: 'regular',
  regular: 'regular',
  medium: 'medium',
  bold: 'bold',
} as const;

/** "custom" leaves size and line to the caller's style. */
export type TextSize = keyof typeof SIZES | 'custom';
export type TextWeight = keyof typeof WEIGHTS;

/** Lowest lines of Arabic texts, as multiples of the letters' size: signs for vowels stand above and below them. */
const LINE_OF_LETTERS = 1.7;
const LINE_OF_SIGNS = 1.9;
const SIGNS = /[آأئثش][\u064b-\u064f]|\u0651[\u064b-\u0650]|[\u064b-\u0650]\u0651/;

/** Largest enlargement: beyond it, a word is wider than the phone. */
export const LARGEST = 2;
/** Largest enlargement where the frame cannot grow: on pictures, and below the tabs' icons. */
export const MAX_SCALE_IN_FRAME = 1.2;
/** For a text or button in such a frame. */
export const inFrame = { maxFontSizeMultiplier: MAX_SCALE_IN_FRAME };

const textScale = Math.min(Drawing.textScale, LARGEST);

/** A text of that size, as large as the shopper wants it. */
export const scaleText = (size: number): number => size * textScale;

/** Height that such a text needs, because phones enlarge text by themselves. */
export const roomFor = (size: number, most = LARGEST): number =>
  size * Math.min(Drawing.textScale * PixelRatio.getFontScale(), most);

/** Reduces a text's enlargement to what its frame allows. Phones do so by themselves. */
export function limitEnlargement(style: StyleProp<TextStyle>, most = LARGEST): TextStyle | undefined {
  if (textScale <= most) return undefined;
  const { fontSize = 0, lineHeight = 0 } = StyleSheet.flatten(style);
  return { fontSize: (fontSize * most) / textScale, lineHeight: (lineHeight * most) / textScale };
}

/**
 * Raises a line that is too low for Arabic letters, which reach higher and lower than Latin ones. Phones draw nothing
 * outside of a text's lines.
 */
export function raiseLine(text: ReactNode, style: StyleProp<TextStyle>): TextStyle | undefined {
  if (!I18nService.isRTL) return undefined;
  const { fontSize = 0, lineHeight = Number.POSITIVE_INFINITY } = StyleSheet.flatten(style) ?? {};
  const lowest = Math.ceil(fontSize * (SIGNS.test(String(text)) ? LINE_OF_SIGNS : LINE_OF_LETTERS));
  return lineHeight < lowest ? { lineHeight: lowest } : undefined;
}

function buildDesign(size: TextSize, weight: TextWeight): TextStyle {
  const letters = theme.font.fontStyle[WEIGHTS[weight]];
  if (size === 'custom') return letters;
  const [fontSize, lineHeight] = SIZES[size];
  return { ...letters, fontSize: scaleText(fontSize), lineHeight: scaleText(lineHeight) };
}

const built = perSetting(() => new Map<string, { text: TextStyle }>());

/** Text style for a size and a weight, in the concept's own font. */
export function textDesign(size: TextSize = 'regular', weight: TextWeight = 'regular'): TextStyle {
  const key = `${size}/${weight}`;
  const style = built().get(key) ?? StyleSheet.create({ text: buildDesign(size, weight) });
  built().set(key, style);
  return style.text;
}

/** Shades in which texts in the concept's colours can be read. */
const legibleShades = perSetting(
  () => new Map<unknown, string>(Object.values(conceptColours()).map((colour) => [colour, legible(colour)])),
);

/**
 * Completes a caller's style: line height for larger letters, alignment for the layout's direction, a readable colour.
 */
export function corrections(style: TextStyle | undefined, hasOwnLine = false): TextStyle | undefined {
  if (!style) return undefined;
  const { fontSize, lineHeight, textAlign, color } = style;
  const side = Drawing.textAlign(textAlign);
  const needsLine = !hasOwnLine && fontSize !== undefined && lineHeight === undefined;
  const line = needsLine ? Math.round(fontSize * 1.4) : lineHeight;
  const ink = legibleShades().get(color) ?? color;
  const isScaled = textScale !== 1;
  if (!needsLine && !isScaled && side === textAlign && ink === color) return undefined;
  return {
    ...(isScaled && fontSize !== undefined && { fontSize: scaleText(fontSize) }),
    ...((needsLine || isScaled) && line !== undefined && { lineHeight: scaleText(line) }),
    ...(side !== textAlign && { textAlign: side }),
    ...(ink !== color && { color: ink }),
  };
}
