/**
 * Pictures are named after their content, so any service can use the name and one route can draw it. Names are safe
 * for files: small letters and digits, "-" inside a part and "_" between parts.
 */
import type { ColourKey } from '../catalogue/colours';
import type { ConceptCode } from '../catalogue/concepts';
import type { Language } from '../catalogue/types';
import type { Stage } from './scenes/stages';
import type { ShapeName } from './shapes/shapes';
import type { PatternName } from './studio/patterns';

export const views = ['front', 'back', 'detail', 'styled'] as const;
export type View = (typeof views)[number];

/** A colour of the shop, or six hexadecimal digits for a shade that only one product has. */
export type Ink = ColourKey | (string & {});

export interface Look {
  ink: Ink;
  pattern: PatternName;
}

export type Picture =
  | ({ type: 'product'; shape: ShapeName; view: View } & Look)
  | { type: 'tile'; shape: ShapeName; ink: Ink }
  | ({ type: 'swatch' } & Look)
  /** A caption needs a free side, which depends on the language. */
  | { type: 'banner'; stage: Stage; caption?: Language }
  | { type: 'wordmark'; concept: ConceptCode }
  | { type: 'bankCard' }
  | { type: 'shortAddress' };

/** Name of a picture: a product's view in one of its colours. */
export const pictureName = (product: { shape: ShapeName }, colour: Look, view: View = 'front') =>
  `${product.shape}_${colour.ink}_${colour.pattern}_${view}`;

/** A small picture for a category. */
export const tileName = (shape: ShapeName, ink: Ink) => `tile_${shape}_${ink}`;

/** The bare cloth or paint of a colour. */
export const swatchName = ({ ink, pattern }: Look) => `swatch_${ink}_${pattern}`;

/**
 * A wide, square or tall scene for a content page; its proportions come with the request. Goods fill it, but for
 * the room that a caption in the language needs.
 */
export const bannerName = (stage: Stage, caption?: Language) =>
  `banner_${stage}${caption ? `_${caption}` : ''}`;

export const wordmarkName = (concept: ConceptCode) => `wordmark_${concept}`;

/** The card that a bank issues with the loyalty programme. */
export const BANK_CARD = 'bankcard';

/** Explains the short national address of Saudi Arabia. */
export const SHORT_ADDRESS = 'short-address';

/** Larger than any side of a picture. */
const SIDE = 10_000;

/** The name of an editors' file. Only the picture service reads the size from it. */
export const fileName = (picture: string, width: number, height: number) =>
  `${picture}_id${(width * SIDE + height).toString(36)}`;

export function parseFileName(name: string): { picture: string; width: number; height: number } | undefined {
  const [, picture, id] = /^(.+)_id([\da-z]+)$/.exec(name) ?? [];
  const sides = Number.parseInt(id, 36);
  return picture ? { picture, width: Math.floor(sides / SIDE), height: sides % SIDE } : undefined;
}
