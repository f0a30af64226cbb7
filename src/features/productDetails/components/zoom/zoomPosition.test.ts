/*
 * Checks two rules of the zoom arithmetic: the point zoomed around keeps its place, and the
 * picture covers its frame.
 */
import { expect, test } from 'vitest';
import { moveBy, WHOLE, type ZoomPosition, zoomTo } from './zoomPosition';

const frame = { width: 400, height: 600 };
/** Position in the frame at which a spot of the picture is drawn. */
const placeOf = ({ scale, x, y }: ZoomPosition, spot: { x: number; y: number }) => ({
  x: x + spot.x * scale,
  y: y + spot.y * scale,
});

test('the spot under the fingers stays there while zooming', () => {
  const fingers = { x: 60, y: -90 };
  // Gives x = 60 - 60 * 3 = -120 and y = -90 + 90 * 3 = 180, within the limits of 400 and 600, so
  // nothing is clamped.
  const near = zoomTo(WHOLE, 3, fingers, frame);
  expect(placeOf(near, fingers)).toEqual(fingers);
  const others = { x: 90, y: 60 };
  const nearer = zoomTo(near, 4.5, others, frame);
  // Undoes `placeOf` for the first zoom: (90 + 120) / 3 = 70 and (60 - 180) / 3 = -40.
  const spot = { x: (others.x - near.x) / 3, y: (others.y - near.y) / 3 };
  expect(placeOf(nearer, spot)).toEqual(others);
});

// At scale 2 the limits are 400 / 2 = 200 and 600 / 2 = 300.
test.each<[string, ZoomPosition, ZoomPosition]>([
  [
    'dragged far',
    moveBy({ scale: 2, x: 0, y: 0 }, { x: 900, y: -900 }, frame),
    { scale: 2, x: 200, y: -300 },
  ],
  ['whole and dragged', moveBy(WHOLE, { x: 50, y: 50 }, frame), WHOLE],
  ['made smaller at an edge', zoomTo({ scale: 4, x: 600, y: 0 }, 1, { x: 0, y: 0 }, frame), WHOLE],
  ['pinched beyond the limit', zoomTo(WHOLE, 40, { x: 0, y: 0 }, frame), { scale: 5, x: 0, y: 0 }],
])('no part of the frame is left empty: %s', (_, position, expected) => {
  expect(position).toEqual(expected);
});
