import { isColourKey } from '../catalogue/colours';
import { isConceptCode } from '../catalogue/concepts';
import { type Picture, type View, views } from './pictureName';
import { isStage } from './scenes/stages';
import { isShape } from './shapes/shapes';
import { isPattern } from './studio/patterns';

const isInk = (text = '') => isColourKey(text) || /^[\da-f]{6}$/.test(text);
const isView = (text = ''): text is View => (views as readonly string[]).includes(text);

/** Reads a name back, with or without a file ending or a query; undefined when it names no picture. */
export function parsePictureName(name: string): Picture | undefined {
  const parts = name
    .toLowerCase()
    .replace(/[.?].*$/s, '')
    .split('_');
  const [first, a = '', b = '', c = ''] = parts;
  if (isShape(first) && isInk(a) && isPattern(b) && isView(c))
    return { type: 'product', shape: first, ink: a, pattern: b, view: c };
  if (first === 'tile' && isShape(a) && isInk(b)) return { type: 'tile', shape: a, ink: b };
  if (first === 'swatch' && isInk(a) && isPattern(b)) return { type: 'swatch', ink: a, pattern: b };
  if (first === 'banner' && isStage(a))
    return { type: 'banner', stage: a, language: b === 'ar' ? 'ar' : 'en' };
  if (first === 'wordmark' && isConceptCode(a)) return { type: 'wordmark', concept: a };
  return undefined;
}
