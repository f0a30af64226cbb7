import { catalogue } from '../catalogue/catalogue';
import { isColourKey } from '../catalogue/colours';
import { isConceptCode } from '../catalogue/concepts';
import {
  BANK_CARD,
  type Look,
  type Picture,
  pictureName,
  SHORT_ADDRESS,
  type View,
  views,
} from './pictureName';
import { isStage } from './scenes/stages';
import { isShape, type ShapeName } from './shapes/shapes';
import { isPattern } from './studio/patterns';

const isInk = (text: string) => isColourKey(text) || /^[\da-f]{6}$/.test(text);
const isView = (text: string): text is View => (views as readonly string[]).includes(text);

let productPictures: Set<string> | undefined;

/** Tells whether a product exists in this design. */
function isSold(shape: ShapeName, look: Look): boolean {
  productPictures ??= new Set(
    catalogue().products.flatMap((product) => product.colours.map((colour) => pictureName(product, colour))),
  );
  return productPictures.has(pictureName({ shape }, look));
}

/** Reads a picture's name, with or without a file ending or query; undefined when there is no such picture. */
export function parsePictureName(name: string): Picture | undefined {
  const parts = name
    .toLowerCase()
    .replace(/[.?].*$/s, '')
    .split('_');
  const [first, a = '', b = '', c = ''] = parts;
  const has = (count: number) => parts.length === count;
  if (
    has(4) &&
    isShape(first) &&
    isInk(a) &&
    isPattern(b) &&
    isView(c) &&
    isSold(first, { ink: a, pattern: b })
  )
    return { type: 'product', shape: first, ink: a, pattern: b, view: c };
  if (has(3) && first === 'tile' && isShape(a) && isColourKey(b)) return { type: 'tile', shape: a, ink: b };
  if (has(3) && first === 'swatch' && isInk(a) && isPattern(b)) return { type: 'swatch', ink: a, pattern: b };
  if (first === 'banner' && isStage(a)) {
    if (has(2)) return { type: 'banner', stage: a };
    if (has(3) && (b === 'en' || b === 'ar')) return { type: 'banner', stage: a, caption: b };
  }
  if (has(2) && first === 'wordmark' && isConceptCode(a)) return { type: 'wordmark', concept: a };
  if (has(1) && first === BANK_CARD) return { type: 'bankCard' };
  if (has(1) && first === SHORT_ADDRESS) return { type: 'shortAddress' };
  return undefined;
}
