/*
 * Builds an animation document from twelve drawn pictures instead of moving shapes. picture draws
 * the SVG of one frame, jpeg renders it to base64, and checkOut embeds the results as assets. Each
 * asset gets a layer that is visible for a single frame, so the player shows them one after
 * another.
 */
import { fit, mark } from '../pictures/lockups.mjs';
import { INK, icon, WHITE } from '../pictures/pen.mjs';
import { renderPng } from '../pictures/render.mjs';

const SIZE = 150;
/**
 * At the 3 frames a second set below, this lasts four seconds.
 */
const FRAMES = 12;

/** A parcel is packed, drives off and arrives: twelve pictures that tell of the way to the door. */
function picture(at, { colour, soft, brand }) {
  const ground = `<rect width="${SIZE}" height="${SIZE}" fill="#fff"/><circle cx="75" cy="72" r="60" fill="${soft}"/>
    <rect x="20" y="118" width="110" height="3" rx="1.5" fill="${colour}" opacity="0.35"/>`;
  // The sizes inside are shares of the side, so the band and the brand mark shrink along with the
  // parcel.
  const parcel = (x, y, side) =>
    `<rect x="${x}" y="${y}" width="${side}" height="${side}" rx="4" fill="${colour}"/>
     <rect x="${x + side * 0.42}" y="${y}" width="${side * 0.16}" height="${side * 0.34}" fill="${WHITE}" opacity="0.75"/>
     ${fit(mark(brand, WHITE), x + side * 0.3, y + side * 0.48, side * 0.4, side * 0.4)}`;
  const van = (x) => icon('truck', { x, y: 52, size: 72, colour: INK, weight: 'duotone' });
  const house = icon('house-line', { x: 88, y: 66, size: 52, colour, weight: 'duotone' });
  // The parcel comes down and grows: y is 30, 47 and 64 while the side is 44, 46 and 48.
  if (at < 3) return ground + parcel(53, 30 + at * 17, 44 + at * 2);
  // The van moves in from x 21 to 39 as a smaller parcel drops from y 20 to 42.
  if (at < 5) return ground + van(39 - (4 - at) * 18) + parcel(60, 20 + (at - 3) * 22, 26);
  // The van drives right with x at 2, 28, 54 and 80.
  if (at < 9) return ground + van(2 + (at - 5) * 26);
  // Frame 9 shows the parcel at the house without a tick; frames 10 and 11 add it.
  const tick =
    at > 9 ? icon('check-circle', { x: 100, y: 26, size: 30, colour: '#0E9F6E', weight: 'fill' }) : '';
  return ground + house + parcel(46, 82, 36) + tick;
}

async function jpeg(content) {
  // JPEG has no transparency, so the picture is flattened onto white before it is encoded.
  const image = await renderPng({ width: SIZE, height: SIZE, content, density: 1 });
  return (
    await image.flatten({ background: '#fff' }).jpeg({ quality: 82, mozjpeg: true }).toBuffer()
  ).toString('base64');
}

const still = (value) => ({ a: 0, k: value, ix: 1 });

export async function checkOut(name, look) {
  const pictures = await Promise.all(Array.from({ length: FRAMES }, (_, at) => jpeg(picture(at, look))));
  const middle = [SIZE / 2, SIZE / 2, 0];
  return {
    v: '5.5.2',
    fr: 3,
    ip: 0,
    op: FRAMES,
    w: SIZE,
    h: SIZE,
    nm: name,
    ddd: 0,
    assets: pictures.map((data, at) => ({
      id: String(at),
      w: SIZE,
      h: SIZE,
      u: '',
      p: `data:image/jpeg;base64,${data}`,
      e: 1,
    })),
    layers: pictures.map((_, at) => ({
      ddd: 0,
      ind: at + 1,
      ty: 2,
      nm: `${name}-${at}.jpg`,
      cl: 'jpg',
      refId: String(at),
      sr: 1,
      ks: { o: still(100), r: still(0), p: still(middle), a: still(middle), s: still([100, 100, 100]) },
      ao: 0,
      ip: at,
      op: at + 1,
      st: at,
      bm: 0,
    })),
    markers: [],
  };
}
