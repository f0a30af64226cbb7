import { readdirSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { Resvg } from '@resvg/resvg-js';
import sharp from 'sharp';

const PACKAGES = fileURLToPath(new URL('../node_modules/@expo-google-fonts', import.meta.url));

const filesIn = (folder) =>
  readdirSync(folder).flatMap((name) => {
    const path = join(folder, name);
    return statSync(path).isDirectory() ? filesIn(path) : path.endsWith('.ttf') ? [path] : [];
  });

const font = { fontFiles: filesIn(PACKAGES), loadSystemFonts: false, defaultFontFamily: 'Figtree' };

/** Phones show three pixels a point. */
export const DENSITY = 3;

/** Bounds of the visible drawing, in its own units. */
export function inkOf(content) {
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 4000 4000">${content}</svg>`;
  const { x, y, width, height } = new Resvg(svg, { font }).getBBox();
  return { x, y, width, height };
}

export async function renderPng({ width, height, content, density = DENSITY }) {
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${content}</svg>`;
  // The bare pixels carry their opacity within their colours, which would leave grey edges. Its PNG does not.
  return sharp(new Resvg(svg, { font, fitTo: { mode: 'zoom', value: density } }).render().asPng());
}

/** A picture of few colours is a fraction of the size of one of all. */
export const toPng = (image) =>
  image.png({ palette: true, quality: 100, dither: 0, effort: 8, compressionLevel: 9 }).toBuffer();
