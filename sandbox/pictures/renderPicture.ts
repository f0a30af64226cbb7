/** Draws any named picture. Loads the native renderer: import it only where pictures are really drawn. */
import { renderAsync } from '@resvg/resvg-js';
import { colours, isColourKey } from '../catalogue/colours';
import { parsePictureName } from './parsePictureName';
import type { Ink, Picture } from './pictureName';
import { banner } from './scenes/banner';
import { detail, front, second, styled } from './scenes/productScenes';
import { shortAddress } from './scenes/shortAddress';
import { bankCard, swatch, tile, wordmark } from './scenes/small';
import { frameOf } from './shapes/shapes';
import { Sheet } from './studio/Sheet';

export interface Size {
  width: number;
  height: number;
}

const SMALLEST = 16;
const LARGEST = 2000;
const MAX_CACHED_BYTES = 96 * 1024 * 1024;
/** Journeys ask for coarser pictures: nobody looks at them, and drawing and decoding takes a fifth of the time. */
const SCALE = Number(process.env.PICTURE_SCALE ?? 1);

const hexOf = (ink: Ink) => (isColourKey(ink) ? colours[ink].hex : `#${ink}`);
const productViews = { front, back: second, detail, styled };

function body(sheet: Sheet, picture: Picture, w: number, h: number): string {
  switch (picture.type) {
    case 'product': {
      const { shape, pattern, ink } = picture;
      return productViews[picture.view](sheet, { shape, pattern, hex: hexOf(ink) }, w, h);
    }
    case 'tile':
      return tile(sheet, picture.shape, hexOf(picture.ink), w, h);
    case 'swatch':
      return swatch(sheet, hexOf(picture.ink), picture.pattern, w, h);
    case 'banner':
      return banner(sheet, picture.stage, w, h, picture.caption);
    case 'wordmark':
      return wordmark(picture.concept, w, h);
    case 'bankCard':
      return bankCard(sheet, w, h);
    case 'shortAddress':
      return shortAddress(sheet, w, h);
  }
}

const within = (length: number) =>
  Math.round(Math.min(LARGEST, Math.max(SMALLEST, length * SCALE || SMALLEST)));

/** The drawing as SVG text. */
export function pictureSvg(picture: Picture | string, { width, height }: Size): string {
  const parsed = typeof picture === 'string' ? parsePictureName(picture) : picture;
  if (!parsed) throw new Error(`No picture is called "${picture}"`);
  const [w, h] = [within(width), within(height)];
  const composed = parsed.type === 'product' ? Math.min(h, Math.round(w * frameOf(parsed.shape))) : h;
  const sheet = new Sheet(w, composed, (h - composed) / 2);
  return sheet.svg(body(sheet, parsed, w, composed));
}

interface Drawn {
  png: Promise<Buffer>;
  /** 0 while it is being drawn. */
  bytes: number;
}

/** Pictures drawn so far, the longest unused first. */
const cache = new Map<string, Drawn>();
let cachedBytes = 0;

function makeRoom() {
  for (const [key, { bytes }] of cache) {
    if (cachedBytes <= MAX_CACHED_BYTES) return;
    if (!bytes) continue;
    cache.delete(key);
    cachedBytes -= bytes;
  }
}

async function draw(picture: Picture | string, size: Size): Promise<Buffer> {
  const image = await renderAsync(pictureSvg(picture, size), { font: { loadSystemFonts: false } });
  return image.asPng();
}

/**
 * PNG bytes. Many can be asked for at once: they are drawn side by side, and each only once. Fails for a name that
 * `parsePictureName` does not know.
 */
export function renderPicture(picture: Picture | string, size: Size): Promise<Buffer> {
  const key = `${typeof picture === 'string' ? picture : JSON.stringify(picture)}@${size.width}x${size.height}`;
  const cached = cache.get(key);
  if (cached) {
    cache.delete(key);
    cache.set(key, cached);
    return cached.png;
  }
  const entry: Drawn = { png: draw(picture, size), bytes: 0 };
  cache.set(key, entry);
  entry.png.then(
    ({ length }) => {
      entry.bytes = length;
      cachedBytes += length;
      makeRoom();
    },
    () => cache.delete(key),
  );
  return entry.png;
}
