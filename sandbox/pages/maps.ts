import { raw } from 'hono/html';
import { stores } from '../catalogue/places';
import { drawMap } from '../map/drawMap';
import {
  kilometre,
  length,
  middle,
  naturalLine,
  type Point,
  path,
  pointOf,
  type View,
} from '../map/geometry';
import { page } from '../service';
import { webPage } from './webPage';

const WIDTH = 720;
const HEIGHT = 520;
/** Kilometres in an hour, through a town. */
const SPEED = 42;

const readPoint = (text = ''): Point | undefined => {
  const [latitude, longitude] = text.split(',').map(Number);
  return latitude && longitude ? pointOf(latitude, longitude) : undefined;
};

/** The part of the map that shows both ends, with a margin. */
function viewOf(from: Point, to: Point): View {
  const [x, y] = middle(from, to);
  const least = 3 * kilometre(y);
  const width = Math.max(
    Math.abs(to[0] - from[0]) * 1.5,
    Math.abs(to[1] - from[1]) * 1.7 * (WIDTH / HEIGHT),
    least,
  );
  const height = (width * HEIGHT) / WIDTH;
  return { x: x - width / 2, y: y - height / 2, width, height, scale: WIDTH / width };
}

const dot = ([x, y]: Point, view: View, colour: string): string =>
  `<circle cx="${(x - view.x) * view.scale}" cy="${(y - view.y) * view.scale}" r="9" fill="${colour}" stroke="#fff" stroke-width="3"/>`;

/** Replaces the phone's maps app. */
export const maps = page('maps', 'Maps app', [], (app) => {
  app.get('/dir/', (c) => {
    const to = readPoint(c.req.query('destination'));
    if (!to) return c.text('Where to?', 400);
    // Directions start at the phone's position if no origin is given.
    const from =
      readPoint(c.req.query('origin')) ??
      ([to[0] - 4 * kilometre(to[1]), to[1] + 3 * kilometre(to[1])] as const);
    const view = viewOf(from, to);
    const route = `<path d="${path(naturalLine([from, to], view, kilometre(to[1]) / 2), view)}" fill="none" stroke="#2f6fde" stroke-width="6" stroke-linecap="round" stroke-linejoin="round"/>`;
    const distance = (length(from, to) / kilometre(to[1])) * 1.25;
    const goal = stores.find(
      (store) => length(pointOf(store.latitude, store.longitude), to) < kilometre(to[1]) / 100,
    );
    return c.html(webPage('Directions')`
      <style>
        body { margin: 0 auto; max-width: ${WIDTH}px; color: #1f2430; }
        svg { width: 100%; height: auto; display: block; }
        h1 { font-size: 20px; margin: 16px 20px 0; }
        p { margin: 4px 20px; }
      </style>
      ${raw(drawMap(view, 'en', route + dot(from, view, '#2f6fde') + dot(to, view, '#d8433b')))}
      <h1>${goal?.name.en ?? 'To your destination'}</h1>
      <p>${goal?.address.en ?? ''}</p>
      <p><b>${Math.max(1, Math.round((distance / SPEED) * 60))} min</b> (${distance.toFixed(1)} km)</p>`);
  });
});
