import { Dimensions } from 'react-native';
import { expect, it, vi } from 'vitest';
import { mediaTag } from '@/features/product/mediaTags';
import { GalleryImage } from '@/models/GalleryImage';
import { readModel } from '@/models/model';
import { isHybris } from '@/root';
import { runAs } from '@/testing/runAs';
import { findSwatch, pagesOfAssets, pagesOfGallery, pictureFrame } from './galleryPages';

const assets = [
  { url: 'film', type: 'VIDEO' },
  { url: 'red front', tags: ['color:red', 'new'] },
  { contentUrl: 'blue front', tags: ['color:blue', 'new'] },
  { url: 'red film', type: 'VIDEO', tags: ['color:red', 'new'] },
  { url: 'red back', tags: ['color:red', 'new'] },
  { url: 'red paint', type: 'SWATCH', tags: ['color:red', 'new'] },
  { url: 'green paint', type: 'SWATCH', tags: ['color:green', 'new'] },
];
const urlsFor = (colour: string, withVideos: boolean) =>
  pagesOfAssets(assets, [mediaTag('Color', colour), 'size:m'], { withVideos }).map(({ url }) => url);

it('shows the pictures of the chosen colour, or all pictures when it has none', () => {
  expect(urlsFor('Red', true)).toEqual(['red front', 'red film', 'red back']);
  expect(urlsFor('Blue', true)).toEqual(['blue front']);
  expect(urlsFor('Green', false)).toEqual(['red front', 'blue front', 'red back']);
});

it('shows a colour by its swatch or, without one, by a picture of the product', () => {
  expect(['Red', 'Blue'].map((colour) => findSwatch(assets, mediaTag('Color', colour)))).toEqual([
    'red paint',
    'blue front',
  ]);
});

it.runIf(isHybris).each([
  ['square', 'sofa?$prodimg-a-sqr-pdp'],
  ['PORTRAIT', 'sofa?$prodimg-a-prt-pdp'],
  [undefined, 'sofa?$prodimg-a-zoom'],
])('asks for a smaller picture where only the original is known: %s', (format, address) => {
  runAs();
  const images = [{ format: 'baseImage', url: 'sofa?version=2' }];
  const entries = [readModel(GalleryImage, { images })];
  const [{ url, original }] = pagesOfGallery(entries, { withVideos: false, format });
  expect([url.startsWith(address), original]).toEqual([true, 'sofa?version=2']);
});

it.each([
  ['a phone', 390, 844, 526, 'cover'],
  ['the smallest phone', 360, 640, 486, 'cover'],
  ['an unfolded phone', 690, 844, 675, 'contain'],
])('on %s an upright picture is seen whole', (_, width, height, frameHeight, resizeMode) => {
  vi.spyOn(Dimensions, 'get').mockReturnValue({ width, height, scale: 2, fontScale: 1 });
  expect(pictureFrame()).toEqual({ width, height: frameHeight, resizeMode });
});
