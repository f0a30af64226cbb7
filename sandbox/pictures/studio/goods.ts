/** A finished thing: its drawing under its light, ready to be put somewhere with its shadow. */
import { type ShapeName, shapes } from '../shapes/shapes';
import { ellipse, group, rect } from './brush';
import { type Drawing, Paint, type Side } from './paint';
import type { PatternName } from './patterns';
import { type Light, relief, shadowMargin } from './relief';
import { CLIP_MARK, n, type Point, type Sheet } from './Sheet';

export interface Goods {
  shape: ShapeName;
  hex: string;
  pattern?: PatternName;
  side?: Side;
}

export interface Finished extends Drawing {
  /** Colours without light, as printed on a carton. */
  flat: string;
  shadow: string;
}

const lights = new Map<string, Light>();

const image = (href: string, x: number, y: number, w: number, h: number) =>
  `<image x="${n(x)}" y="${n(y)}" width="${n(w)}" height="${n(h)}" preserveAspectRatio="none" href="${href}"/>`;

export function finish(sheet: Sheet, { shape, hex, pattern, side = 'front' }: Goods): Finished {
  const paint = new Paint(sheet, hex, pattern, side);
  const drawing = shapes[shape](paint);
  const key = `${shape}/${side}`;
  const light = lights.get(key) ?? relief(paint.pieces, paint.pulls, drawing.box);
  lights.set(key, light);
  const outlines = paint.pieces.map((piece) => piece.outline);
  return {
    ...drawing,
    flat: drawing.art,
    art: drawing.art + sheet.inside(outlines, image(light.shade, ...drawing.box)),
    shadow: light.shadow,
  };
}

/** Shadow on a wall or table top, close behind the thing. */
function wallShadow({ shadow, box: [x, y, w, h] }: Finished): string {
  const margin = Math.max(w, h) * shadowMargin;
  const off = Math.max(w, h) * 0.022;
  return image(shadow, x - margin + off, y - margin + off * 1.7, w + 2 * margin, h + 2 * margin);
}

/** Shadow on the ground: a dark seam below the thing, and its outline laid down to the right. */
function groundShadow(sheet: Sheet, { shadow, box: [x, y, w, h] }: Finished): string {
  const margin = Math.max(w, h) * shadowMargin;
  const foot = y + h;
  const [cx, rx] = [x + w / 2, w * 0.5 + 6];
  const seam = sheet.radial([
    [0, '#000', 0.42],
    [0.55, '#000', 0.2],
    [1, '#000', 0],
  ]);
  const laid = `translate(0 ${n(foot)}) skewX(-38) scale(1 .24) translate(0 ${n(-foot)})`;
  return (
    group(laid, image(shadow, x - margin, y - margin, w + 2 * margin, h + 2 * margin)) +
    ellipse(cx + 4, foot - 1, rx, Math.max(5, Math.min(14, w * 0.045)), seam)
  );
}

export interface Spot {
  /** Middle of the thing, and its foot (standing) or its centre (hanging, lying). */
  x: number;
  y: number;
  width: number;
  height: number;
  turn?: number;
}

/**
 * The renderer crashes when a clipped group lies off the canvas, as in a close-up. An invisible dot in the middle
 * keeps such groups on it.
 */
function keepOnCanvas(
  art: string,
  sheet: Sheet,
  { x, y, turn = 0 }: Spot,
  scale: number,
  [ax, ay]: Point,
): string {
  const [dx, dy] = [(sheet.width / 2 - x) / scale, (sheet.height / 2 - y) / scale];
  const angle = (-turn * Math.PI) / 180;
  const speckX = ax + dx * Math.cos(angle) - dy * Math.sin(angle);
  const speckY = ay + dx * Math.sin(angle) + dy * Math.cos(angle);
  return art.replaceAll(CLIP_MARK, `<path d="M${n(speckX)} ${n(speckY)}h2v2h-2z" fill-opacity=".001"/>`);
}

/** Fits a thing into a spot without stretching it. */
export function put(sheet: Sheet, thing: Finished, spot: Spot): string {
  const [x, y, w, h] = thing.box;
  const scale = Math.min(spot.width / w, spot.height / h);
  const anchor: Point = [x + w / 2, thing.stands ? y + h : y + h / 2];
  const shadow = thing.stands ? groundShadow(sheet, thing) : wallShadow(thing);
  const turn = spot.turn ? ` rotate(${spot.turn})` : '';
  const place = `translate(${n(spot.x)} ${n(spot.y)})${turn} scale(${scale.toFixed(4)}) translate(${n(-anchor[0])} ${n(-anchor[1])})`;
  return group(place, shadow + keepOnCanvas(thing.art, sheet, spot, scale, anchor));
}

export const backdrop = ({ width, height, bleed }: Sheet, fill: string) =>
  rect(0, -bleed, width, height + 2 * bleed, 0, fill);
