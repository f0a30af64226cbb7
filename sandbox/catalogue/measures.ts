import type { ShapeName } from '../pictures/shapes/shapes';
import type { Language } from './types';

/** Width, depth and height of large things, in centimetres. */
const MEASURES: Partial<Record<ShapeName, [number, number, number]>> = {
  sofa: [218, 92, 84],
  cornersofa: [284, 178, 84],
  armchair: [78, 82, 96],
  ottoman: [62, 62, 42],
  bed: [166, 214, 112],
  wardrobe: [180, 60, 216],
  bookcase: [90, 34, 188],
  drawers: [96, 46, 92],
  nightstand: [48, 40, 54],
  desk: [120, 60, 76],
  diningtable: [180, 90, 76],
  coffeetable: [110, 60, 40],
  sidetable: [46, 46, 52],
  tvunit: [180, 42, 50],
  chair: [48, 54, 86],
  stool: [38, 38, 66],
  fridge: [84, 72, 180],
  washer: [60, 58, 85],
  aircon: [94, 24, 32],
  tv: [123, 28, 78],
};

const NAMES = {
  en: ['Width', 'Depth', 'Height'],
  ar: ['العرض', 'العمق', 'الارتفاع'],
};

/** Measures with their names: "Width", "218 cm". */
export const measuresIn = (shape: ShapeName, language: Language): [name: string, value: string][] =>
  (MEASURES[shape] ?? []).map((length, at) => [
    NAMES[language][at],
    `${length} ${language === 'ar' ? 'سم' : 'cm'}`,
  ]);

/** The measurements in one line. */
export function measuresOf(shape: ShapeName, language: Language): string {
  const [width, depth, height] = MEASURES[shape] ?? [];
  if (!width) return '';
  return language === 'ar'
    ? `العرض ${width} × العمق ${depth} × الارتفاع ${height} سم`
    : `W ${width} × D ${depth} × H ${height} cm`;
}
