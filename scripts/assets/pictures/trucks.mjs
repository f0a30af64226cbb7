/*
 * Renders a driving van as an endlessly looping GIF. Each look is drawn as 12 SVG frames, the
 * frames become raw pixels, and sharp joins them into one animation. Every movement is a function
 * of the frame's part of the loop, so nothing is carried from one frame to the next.
 */
import sharp from 'sharp';
import { fit, mark } from './lockups.mjs';
import { DENSITY, renderPng } from './render.mjs';

const FRAMES = 12;
const WIDTH = 72;
const HEIGHT = 40;

/** The road passes under a van that rocks a little. */
function frame(at, { body, cab, brand }) {
  // Runs from 0 to 11/12. A value of 1 would look like frame 0, so each movement below must
  // complete whole cycles for the loop to close without a jump.
  const turn = at / FRAMES;
  // Two rocks per loop, at most half a unit up or down.
  const lift = Math.sin(turn * 4 * Math.PI) * 0.5;
  const wheel = (x) =>
    `<g transform="translate(${x} 31) rotate(${turn * 360})"><circle r="4.6" fill="#24272F"/><circle r="2" fill="#DFE2E7"/><path d="M-2 0H2M0-2V2" stroke="#6F7582" stroke-width="0.7"/></g>`;
  // The dashes move by 18 in a loop, exactly their spacing, so each ends where its neighbour
  // began.
  const dashes = Array.from(
    { length: 6 },
    (_, index) =>
      `<rect x="${index * 18 - turn * 18}" y="37" width="9" height="1.4" rx="0.7" fill="#C9CED6"/>`,
  );
  // The remainder sends a line back to x = 12 before it passes x = -2, and the offset of 0.35
  // keeps the three out of step.
  const wind = [8, 16, 23].map((y, index) => {
    const x = 12 - ((turn + index * 0.35) % 1) * 14;
    return `<rect x="${x}" y="${y}" width="7" height="1.2" rx="0.6" fill="#DFE2E7"/>`;
  });
  return `<rect width="${WIDTH}" height="${HEIGHT}" fill="#fff"/>${wind.join('')}${dashes.join('')}
    <g transform="translate(0 ${lift})"><rect x="14" y="6" width="32" height="23" rx="2.5" fill="${body}"/>
    ${fit(mark(brand, '#fff'), 24, 11, 12, 12)}
    <path d="M47.5 12H56C57 12 57.8 12.5 58.3 13.3L62 20V27.5C62 28.4 61.4 29 60.5 29H47.5Z" fill="${cab}"/>
    <path d="M51 15H55.5L58.6 20.5H51Z" fill="#E8F4FA"/></g>${wheel(24)}${wheel(54)}`;
}

const looks = {
  truckPW: { body: '#1A8145', cab: '#0B5D34', brand: 'pellan' },
};

async function animate(look) {
  const frames = await Promise.all(
    Array.from({ length: FRAMES }, async (_, at) =>
      (await renderPng({ width: WIDTH, height: HEIGHT, content: frame(at, look) })).raw().toBuffer(),
    ),
  );
  const width = WIDTH * DENSITY;
  const pageHeight = HEIGHT * DENSITY;
  // The frames lie below each other in one tall image of 216 by 1440 pixels, and `pageHeight`
  // tells sharp to cut it every 120. The size must match what renderPng makes with its default
  // density.
  const raw = { width, height: pageHeight * FRAMES, channels: 4, pageHeight };
  return sharp(Buffer.concat(frames), { raw })
    .gif({ colours: 32, delay: Array(FRAMES).fill(70), loop: 0, interFrameMaxError: 2 })
    .toBuffer();
}

export const trucks = () =>
  Promise.all(
    Object.entries(looks).map(async ([name, look]) => ({
      name,
      width: WIDTH,
      height: HEIGHT,
      gif: await animate(look),
    })),
  );
