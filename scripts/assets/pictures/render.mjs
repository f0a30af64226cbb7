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

/** Pixels per point on phones. */
export const DENSITY = 3;

/** Bounds of the visible drawing, in its own units. */
export function inkOf(content) {
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 4000 4000">${content}</svg>`;
  const { x, y, width, height } = new Resvg(svg, { font }).getBBox();
  return { x, y, width, height };
}

export async function renderPng({ width, height, content, density = DENSITY }) {
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${content}</svg>`;
  // Through PNG, because the colours of the raw pixels are multiplied by their opacity, which leaves grey edges.
  return sharp(new Resvg(svg, { font, fitTo: { mode: 'zoom', value: density } }).render().asPng());
}

/** With a colour palette, which makes the file much smaller. */
export const toPng = (image) =>
  image.png({ palette: true, quality: 100, dither: 0, effort: 8, compressionLevel: 9 }).toBuffer();
