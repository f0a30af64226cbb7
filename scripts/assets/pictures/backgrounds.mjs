import { ring, sparkle } from '../marks.mjs';
import { INK, icon, WHITE, wordsIn } from './pen.mjs';

/** The loyalty programme's ground: its ring and sparkles, large and faint, on a slanted gradient. */
const ground = (width, height, [from, to], light) => ({
  width,
  height,
  content: `<defs><linearGradient id="g" x2="1" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient></defs>
    <rect width="${width}" height="${height}" fill="url(#g)"/>
    <g fill="${light}" opacity="0.16"><path d="${ring(width * 0.86, height * 0.4, height * 0.62, height * 0.1)}"/>
    <path d="${sparkle(width * 0.86, height * 0.4, height * 0.34)}"/><path d="${sparkle(width * 0.6, height * 0.82, height * 0.09)}"/>
    <path d="${sparkle(width * 0.68, height * 0.16, height * 0.06)}"/></g>`,
});

export const mirrored = (picture) => ({
  ...picture,
  content: `<g transform="translate(${picture.width} 0) scale(-1 1)">${picture.content}</g>`,
});

/** A ticket with its two notches. */
const ticket = `<defs><linearGradient id="t"><stop stop-color="#0B6B4E"/><stop offset="1" stop-color="#159A6C"/></linearGradient></defs>
  <path d="M12 0H331A12 12 0 0 1 343 12V36A12 12 0 0 0 343 60V84A12 12 0 0 1 331 96H12A12 12 0 0 1 0 84V60A12 12 0 0 0 0 36V12A12 12 0 0 1 12 0Z" fill="url(#t)"/>
  <path d="M250 10V86" stroke="#fff" stroke-opacity="0.6" stroke-width="1.5" stroke-dasharray="4 5"/>
  ${icon('storefront', { x: 272, y: 24, size: 48, colour: WHITE, weight: 'duotone' })}`;
const voucher = { width: 343, height: 96, content: ticket };

const street = (path, width) => `<path d="${path}" stroke="#fff" stroke-width="${width}" fill="none"/>`;
const map = {
  width: 375,
  height: 240,
  content: `<rect width="375" height="240" fill="#E9EDF0"/>
    <path d="M0 150C80 130 120 190 210 170S330 120 375 140V240H0Z" fill="#D9ECD8"/><path d="M250 0C240 50 300 70 375 60V0Z" fill="#CFE4F2"/>
    ${street('M-10 60L385 110', 12)}${street('M90-10L150 250', 12)}${street('M230-10L260 250', 8)}${street('M-10 190L385 200', 8)}${street('M20-10L40 250M320 70L340 250M-10 20L240 10M110 130L385 160', 4)}`,
};

const toast = (colour) => ({
  width: 343,
  height: 64,
  content: `<rect width="343" height="64" rx="12" fill="${colour}"/><path d="${ring(320, 12, 44, 10)}" fill="#fff" opacity="0.35"/>`,
});

const crestleTile = {
  width: 160,
  height: 100,
  content: `<defs><linearGradient id="k" x2="1" y2="1"><stop stop-color="#4E1436"/><stop offset="1" stop-color="#8E2A5B"/></linearGradient></defs>
    <rect width="160" height="100" rx="12" fill="url(#k)"/>${icon('crown-simple', { x: 60, y: 14, size: 40, colour: '#F2C55C', weight: 'fill' })}
    ${wordsIn('crestle', 40, 62, 80, 20, { colour: WHITE, face: 'El Messiri' })}`,
};

const PALE = '#C6CCD5';
/** Stand in for pictures that have not come yet, where a concept has no placeholder of its own. */
const visualPlaceholder = {
  width: 375,
  height: 210,
  content: `<rect width="375" height="210" fill="#F3F4F6"/>${icon('image', { x: 163, y: 80, size: 50, colour: PALE })}`,
};

export const backgrounds = {
  placeHolderImage: {
    width: 150,
    height: 200,
    content: icon('image', { x: 51, y: 76, size: 48, colour: PALE }),
  },
  placeHolderImageVisualEN: visualPlaceholder,
  placeHolderImageVisualAR: visualPlaceholder,
  svgImage: voucher,
  arVocherImage: mirrored(voucher),
  ovantiPayHeaderBg: ground(375, 200, ['#2B2E36', '#5B606C'], '#F2C55C'),
  ToastApprovedBG: toast('#DFF3E8'),
  ToastUnderReviewBG: toast('#FFF3D1'),
  cbcc_collapse_arrow_bg: {
    width: 64,
    height: 24,
    content: `<path d="M0 24C16 24 16 0 32 0S48 24 64 24Z" fill="${INK}" opacity="0.08"/>`,
  },
  maps_bg: map,
  tileCrestle: crestleTile,
};
