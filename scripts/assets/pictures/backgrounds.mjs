/*
 * Draws the map and the placeholders for loading pictures, each as SVG content with its size, and
 * offers the mirroring that buildPictures applies to marked drawings.
 */
import { icon } from './pen.mjs';

/**
 * The flip sends the content to negative x, and the shift by the width brings it back: at a width
 * of 375, x = 10 lands at 365.
 */
export const mirrored = (picture) => ({
  ...picture,
  content: `<g transform="translate(${picture.width} 0) scale(-1 1)">${picture.content}</g>`,
});

const street = (path, width) => `<path d="${path}" stroke="#fff" stroke-width="${width}" fill="none"/>`;
const map = {
  width: 375,
  height: 240,
  content: `<rect width="375" height="240" fill="#E9EDF0"/>
    <path d="M0 150C80 130 120 190 210 170S330 120 375 140V240H0Z" fill="#D9ECD8"/><path d="M250 0C240 50 300 70 375 60V0Z" fill="#CFE4F2"/>
    ${street('M-10 60L385 110', 12)}${street('M90-10L150 250', 12)}${street('M230-10L260 250', 8)}${street('M-10 190L385 200', 8)}${street('M20-10L40 250M320 70L340 250M-10 20L240 10M110 130L385 160', 4)}`,
};

const PALE = '#C6CCD5';
/** Replaces pictures that are still loading, where a concept has no placeholder of its own. */
const visualPlaceholder = {
  width: 375,
  height: 210,
  content: `${icon('image', { x: 163, y: 80, size: 50, colour: PALE })}`,
};

/**
 * Icons are centred by hand: (150 - 48) / 2 = 51 and (200 - 48) / 2 = 76. A new size needs new
 * places.
 */
export const backgrounds = {
  placeHolderImage: {
    width: 150,
    height: 200,
    content: icon('image', { x: 51, y: 76, size: 48, colour: PALE }),
  },
  placeHolderImageVisualEN: visualPlaceholder,
  placeHolderImageVisualAR: visualPlaceholder,
  maps_bg: map,
};
