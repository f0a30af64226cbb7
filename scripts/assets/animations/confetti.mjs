/*
 * Builds an animation of 44 paper pieces that fall from above the picture to below it, drifting
 * and turning. All pieces draw from one generator at module level, so adding, removing or
 * reordering a roll call changes every value rolled after it.
 */
import { animation, fill, group, layer, moving, rectangle } from './shapes.mjs';

const COLOURS = ['#303AB2', '#1FB9E3', '#F5A623', '#C42B5F', '#0E9F6E', '#7435B7'];
const PIECES = 44;
const SIZE = 320;
const END = 150;

/** Random numbers that are the same in every build, so that the file doesn't change. */
function dice(seed) {
  let state = seed;
  return (from, to) => {
    // The product stays far below 2 ** 53, so it is exact and a seed gives the same sequence
    // everywhere.
    state = (state * 16807) % 2147483647;
    return from + (state / 2147483647) * (to - from);
  };
}

const roll = dice(20241);

function piece(index) {
  const start = Math.round(roll(0, 30));
  const x = roll(10, SIZE - 10);
  // The whole drift is reached halfway down and half of it is taken back: x 100 with drift 40 goes
  // to 140, then to 120.
  const drift = roll(-50, 50);
  const end = Math.min(END, start + Math.round(roll(85, 118)));
  const turn = roll(-720, 720);
  const whole = (value) => Math.round(value);
  return layer(
    index + 1,
    `piece ${index + 1}`,
    [start, end],
    moving(
      [start, [whole(x), -12, 0]],
      [whole((start + end) / 2), [whole(x + drift), SIZE / 2, 0]],
      [end, [whole(x + drift / 2), SIZE + 12, 0]],
    ),
    [
      group('paper', [
        rectangle(whole(roll(5, 9)), whole(roll(8, 14)), 1),
        fill(COLOURS[index % COLOURS.length]),
      ]),
    ],
    { rotation: moving([start, 0], [end, whole(turn)]) },
  );
}

export const confetti = animation(
  'confetti',
  { size: [SIZE, SIZE], end: END },
  Array.from({ length: PIECES }, (_, index) => piece(index)),
);
