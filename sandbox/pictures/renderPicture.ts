/** Draws any named picture. Loads the native renderer: import it only where pictures are really drawn. */
import { renderAsync } from '@resvg/resvg-js';
import { colours, isColourKey } from '../catalogue/colours';
import { parsePictureName } from './parsePictureName';
import type { Ink, Picture } from './pictureName';
import { banner } from './scenes/banner';
import { detail, front, second, studio, styled } from './scenes/productScenes';
import { swatch, tile, wordmark } from './scenes/small';
import { Sheet } from './studio/Sheet';

export interface Size {
  width: number;
  height: number;
}

const SMALLEST = 16;
const LARGEST = 2000;
const KEPT_BYTES = 96 * 1024 * 1024;

const hexOf = (ink: Ink) => (isColourKey(ink) ? colours[ink].hex : `#${ink}`);
const productViews = { front, back: second, detail, styled };

function body(sheet: Sheet, picture: Picture | undefined, w: number, h: number): string {
  switch (picture?.type) {
    case 'product': {
      const { shape, pattern, ink } = picture;
      return productViews[picture.view](sheet, { shape, pattern, hex: hexOf(ink) }, w, h);
    }
    case 'tile':
      return tile(sheet, picture.shape, hexOf(picture.ink), w, h);
    case 'swatch':
      return swatch(sheet, hexOf(picture.ink), picture.pattern, w, h);
    case 'banner':
      return banner(sheet, picture.stage, w, h, picture.language);
    case 'wordmark':
      return wordmark(picture.concept, w, h);
    default:
      return studio(sheet, w, h);
  }
}

const within = (length: number) => Math.round(Math.min(LARGEST, Math.max(SMALLEST, length || SMALLEST)));

/** The drawing as SVG text. A name that names nothing gives the empty studio. */
export function pictureSvg(picture: Picture | string, { width, height }: Size): string {
  const known = typeof picture === 'string' ? parsePictureName(picture) : picture;
  const [w, h] = [within(width), within(height)];
  const sheet = new Sheet(w, h);
  return sheet.svg(body(sheet, known, w, h));
}

/** Pictures drawn so far, the longest unused first. */
const drawn = new Map<string, Promise<Buffer>>();
let keptBytes = 0;

function forgetOldest() {
  for (const [key, picture] of drawn) {
    if (keptBytes <= KEPT_BYTES) return;
    drawn.delete(key);
    picture.then((png) => {
      keptBytes -= png.length;
    });
  }
}

async function draw(picture: Picture | string, size: Size): Promise<Buffer> {
  const image = await renderAsync(pictureSvg(picture, size), { font: { loadSystemFonts: false } });
  const png = image.asPng();
  keptBytes += png.length;
  return png;
}

/** PNG bytes. Many can be asked for at once: they are drawn side by side, and each only once. */
export function renderPicture(picture: Picture | string, size: Size): Promise<Buffer> {
  const key = `${typeof picture === 'string' ? picture : JSON.stringify(picture)}@${size.width}x${size.height}`;
  const known = drawn.get(key);
  const png = known ?? draw(picture, size);
  drawn.delete(key);
  drawn.set(key, png);
  forgetOldest();
  return png;
}
