import type { ShapeName } from '../../pictures/shapes/shapes';
import type { MaterialKey } from '../materials';

/**
 * A style: kind, English and Arabic name, price in dirhams, material, and colours. A print follows its colour after a
 * colon ("rose:floral sage").
 */
export type Style = [
  shape: ShapeName,
  en: string,
  ar: string,
  price: number,
  material: MaterialKey,
  colours: string,
];

/** Styles by category: department, section and shelf, joined by hyphens. */
export type Goods = Record<string, Style[]>;
