/*
 * Checks the two decisions about a picture's frame: whether the picture fills it or stays whole,
 * and which measurements give its size. Each case names only the properties that matter to it.
 */
import { expect, test } from 'vitest';
import { theme } from '@/theme/theme';
import { FILLED, resizeModeOf, type ScaledImageRequest, sizeOf, WHOLE } from './scaledImageRules';

/**
 * The rule compares only what stands before the question mark, so the same address with '&big'
 * added still counts as the listed picture.
 */
const listed = 'https://pictures.test/shirt.jpg?prodimg-a-prt-2';

test.each<[string, Partial<ScaledImageRequest>, unknown]>([
  ['a banner', {}, WHOLE],
  ['the next picture of a gallery', { index: 2 }, FILLED],
  ['the next one with a wish', { index: 2, resizeMode: 'center' }, 'center'],
  ['the picture that the listing showed', { uri: `${listed}&big`, initialPLPImage: listed }, WHOLE],
  ['another picture than the listing showed', { initialPLPImage: listed }, FILLED],
  ['a hero over the whole width', { dynamicHeroBannerHeight: 300, isRazzelDynamicImage: true }, FILLED],
])('%s fills its frame or stays whole', (_, request, mode) => {
  // The request is spread last, so a case can replace this address, which does not contain the
  // listed one.
  expect(resizeModeOf({ uri: 'https://pictures.test/other.jpg', ...request })).toBe(mode);
});

// 250 / 750 and 200 / 600 are both a third: a width of 300 gives a height of 100, and a height of
// 100 gives a width of 300.
test.each<[string, Partial<ScaledImageRequest>, { width: number; height: number } | undefined, object]>([
  ['its design', { width: 300, basicWidth: 750, basicHeight: 250 }, undefined, { width: 300, height: 100 }],
  ['the loaded picture', { width: 300 }, { width: 600, height: 200 }, { width: 300, height: 100 }],
  ['its height', { height: 100 }, { width: 600, height: 200 }, { width: 300, height: 100 }],
  [
    'the hero height',
    { dynamicHeroBannerHeight: 300, isRazzelDynamicImage: true },
    undefined,
    { width: theme.viewport.width, height: 300 },
  ],
])('the frame follows %s', (_, request, natural, size) => {
  expect(sizeOf({ uri: '', ...request }, natural)).toEqual(size);
});
