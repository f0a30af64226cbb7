/*
 * Builds the pulse from two layers that run on the same frames: a dot with a shadow, and a ring
 * behind it. Both grow until frame 36, then hold, and jump back to their first values at frame 97
 * or 98.
 */
import { animation, circle, fill, group, layer, moving, outline, still, stroke } from './shapes.mjs';

const SPAN = [0, 99.26];

/**
 * Each step is a frame, a diameter and whether it holds until the next step. The diameters become
 * paths, as the outline needs.
 */
const circles = (...steps) =>
  outline(moving(...steps.map(([frame, diameter, holds]) => [frame, circle(diameter), holds])));

const shadow = {
  ty: 25,
  nm: 'Drop Shadow',
  en: 1,
  // The margin keeps the dot's shadow from being cut off.
  fs: { x: '-400%', y: '-400%', width: '900%', height: '900%' },
  ef: [
    { ty: 2, nm: 'Shadow Color', v: still([0, 0, 0, 0.12]) },
    { ty: 0, nm: 'Opacity', v: still(30.72) },
    { ty: 1, nm: 'Direction', v: still(180) },
    { ty: 0, nm: 'Distance', v: still(2) },
    { ty: 0, nm: 'Softness', v: still(10) },
  ],
};

const dot = circles([0, 6], [36, 12, true], [97, 6, true]);
const ring = circles([0, 19], [36, 39, true], [97, 40, true], [98, 19, true]);
/**
 * The edge is hidden from frame 97 to 98, just before the ring jumps from 40 back to 19.
 */
const edge = stroke('#ffffff', 1, moving([0, 100, true], [97, 0, true], [98, 100, true]));

/** A white dot that pulses, with a ring that widens and fades around it. */
export const pulse = animation('pulse', { size: [40, 40], end: 98.26 }, [
  layer(1, 'inner', SPAN, [20, 20], [group('dot', [dot, fill('#ffffff')])], { effects: [shadow] }),
  layer(2, 'outer', SPAN, [20.5, 20.5], [group('ring', [ring, edge, fill('#000000')])], {
    opacity: moving([0, 20], [36, 0, true], [98, 20, true]),
  }),
]);
