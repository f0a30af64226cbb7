import { describe, expect, it } from 'vitest';
import { parsePictureName } from './parsePictureName';
import { bannerName, pictureName, swatchName, tileName, views, wordmarkName } from './pictureName';
import { renderPicture } from './renderPicture';

const look = { ink: 'rose', pattern: 'floral' } as const;

describe('picture names', () => {
  it.each([
    [
      pictureName({ shape: 'dress' }, look, 'styled'),
      { type: 'product', shape: 'dress', ...look, view: 'styled' },
    ],
    [
      pictureName({ shape: 'lipstick' }, { ink: '7a1f2b', pattern: 'plain' }),
      { type: 'product', shape: 'lipstick', ink: '7a1f2b', pattern: 'plain', view: 'front' },
    ],
    [tileName('sofa', 'sage'), { type: 'tile', shape: 'sofa', ink: 'sage' }],
    [swatchName(look), { type: 'swatch', ...look }],
    [bannerName('new-season', 'ar'), { type: 'banner', stage: 'new-season', language: 'ar' }],
    [wordmarkName('zento'), { type: 'wordmark', concept: 'zento' }],
  ])('%s reads back, also as a file with a query', (name, picture) => {
    expect(name).toMatch(/^[a-z\d_-]+$/);
    expect(parsePictureName(name)).toEqual(picture);
    expect(parsePictureName(`${name}.png?w=400&fmt=webp`)).toEqual(picture);
  });

  it.each([
    '',
    'dress',
    'dress_rose_floral',
    'constructor_rose_plain_front',
    'dress_tostring_plain_front',
    '../../etc/passwd',
  ])('"%s" names nothing', (name) => expect(parsePictureName(name)).toBeUndefined());
});

/** Width and height as the file itself states them. */
const sizeOf = (png: Buffer) => [png.readUInt32BE(16), png.readUInt32BE(20)];

describe('renderPicture', () => {
  it('draws every view in any proportion, close-ups with parts off the canvas too', async () => {
    const shapes = [
      'wrapdress',
      'jeans',
      'sneaker',
      'sandal',
      'handbag',
      'sofa',
      'rug',
      'teddy',
      'phone',
      'glasses',
    ] as const;
    const names = shapes.flatMap((shape) => views.map((view) => pictureName({ shape }, look, view)));
    for (const [width, height] of [
      [90, 90],
      [40, 160],
      [200, 50],
    ]) {
      const drawn = await Promise.all(
        [...names, bannerName('appliances')].map((name) => renderPicture(name, { width, height })),
      );
      for (const png of drawn) expect(sizeOf(png)).toEqual([width, height]);
    }
  });

  it('answers an unknown name with the empty studio, and a silly size with a sane one', async () => {
    const empty = await renderPicture('no-such-thing', { width: 50, height: 40 });
    expect(sizeOf(empty)).toEqual([50, 40]);
    expect(sizeOf(await renderPicture('no-such-thing', { width: Number.NaN, height: 99_999 }))).toEqual([
      16, 2000,
    ]);
  });

  it('draws a picture once, however often it is asked for', async () => {
    const ask = () => renderPicture(pictureName({ shape: 'mug' }, look), { width: 64, height: 64 });
    const [first, second] = await Promise.all([ask(), ask()]);
    expect(second).toBe(first);
    expect(await ask()).toBe(first);
  });
});
