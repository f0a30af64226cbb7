/*
 * Builds the animation of a heart that grows from 40 to 122 percent, dips to 92 and settles at
 * 100, while eight dots fly outwards from behind its middle and fade. The caller gives the name
 * and the colour, which the heart and the dots share.
 */
import { animation, circle, fill, group, layer, moving, outline, still } from './shapes.mjs';

/** Half of the outline; the other half mirrors it. */
const heart = {
  c: true,
  v: [
    [0, -7],
    [11, -5.5],
    [0, 11],
    [-11, -5.5],
  ],
  i: [
    [-2.5, -4],
    [0, -6.5],
    [6.5, -4.5],
    [0, 3.5],
  ],
  o: [
    [2.5, -4],
    [0, 3.5],
    [-6.5, -4.5],
    [0, -6.5],
  ],
};

const SPARKS = 8;
const MIDDLE = 24;

const spark = (at, colour) => {
  // y grows downwards, so spark 0 flies to the right and spark 2, at 90 degrees, flies down from y
  // 37 to 45.
  const angle = (at / SPARKS) * 2 * Math.PI;
  const place = (distance) => [MIDDLE + distance * Math.cos(angle), MIDDLE + distance * Math.sin(angle), 0];
  // The heart has index 1, so the sparks count from 2 to keep the indexes distinct.
  return layer(
    at + 2,
    `spark ${at}`,
    [14, 44],
    moving([18, place(13)], [40, place(21)]),
    [group('dot', [outline(still(circle(at % 2 ? 2 : 3))), fill(colour)])],
    { opacity: moving([30, 100], [44, 0]) },
  );
};

/** The heart of a saved product jumps up and throws a few sparks. */
export const savedHeart = (name, colour) =>
  animation(name, { size: [48, 48], end: 60 }, [
    layer(
      1,
      'heart',
      [0, 60],
      [MIDDLE, MIDDLE + 1],
      [group('heart', [outline(still(heart)), fill(colour)])],
      {
        scale: moving([0, [40, 40, 100]], [16, [122, 122, 100]], [28, [92, 92, 100]], [38, [100, 100, 100]]),
      },
    ),
    ...Array.from({ length: SPARKS }, (_, at) => spark(at, colour)),
  ]);
