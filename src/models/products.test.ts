import { Dimensions } from 'react-native';
import { afterEach, expect, test, vi } from 'vitest';
import { configuration } from '@/config/configuration';
import { PlatformUtils } from '@/platform/PlatformUtils';
import { isHybris } from '@/root';
import { GalleryImage } from './GalleryImage';
import { readModel } from './model';
import { ProductDetail } from './ProductDetail';

const product = (json: object) => readModel(ProductDetail, json);
const images = (...formats: string[]) => formats.map((format) => ({ format, url: format }));
const gallery = (...entries: string[][]) =>
  product({ galleryImages: entries.map((formats, index) => ({ index, images: images(...formats) })) });

afterEach(() => vi.restoreAllMocks());

// Pictures

const ALL = ['baseImage', 'qrtZoomRect', 'qrtZoom', 'qrtRetinaZoomLower', 'qrtRetinaZoomHigher'];

test.each([
  { phone: 'android', block: false, zoomFormat: 'qrtZoom' },
  { phone: 'small iPhone', block: false, zoomFormat: 'qrtRetinaZoomLower' },
  { phone: 'iPhone', block: false, zoomFormat: 'qrtRetinaZoomHigher' },
  { phone: 'android', block: true, zoomFormat: isHybris ? 'baseImage' : 'qrtZoom' },
  { phone: 'iPhone', block: true, zoomFormat: isHybris ? 'baseImage' : 'qrtRetinaZoomHigher' },
])('the picture of the zoom view on $phone, with block images: $block', ({ phone, block, zoomFormat }) => {
  configuration.use({ isPdpBlockEnabled: block });
  vi.spyOn(PlatformUtils, 'isIOS').mockReturnValue(phone !== 'android');
  const height = phone === 'small iPhone' ? 736 : 844;
  vi.spyOn(Dimensions, 'get').mockReturnValue({ width: 390, height, scale: 3, fontScale: 1 });
  const others = ALL.filter((format) => format !== zoomFormat);
  const galleryProduct = gallery(ALL, others, ['qrtProduct'], ['qrtZoomRect']);
  expect(galleryProduct.galleryImages.map(({ zoomImage }) => zoomImage?.url)).toEqual([
    zoomFormat,
    'qrtZoomRect',
    undefined,
    'qrtZoomRect',
  ]);
});

test.each([
  [['qrtZoomRect', 'qrtProductRect'], 'qrtProductRect'],
  [['qrtZoom', 'qrtProduct'], 'qrtProduct'],
  [['thumbnail', 'myqrtZoom2'], 'myqrtZoom2'],
  [['baseImage'], isHybris ? 'baseImage' : undefined],
  [['thumbnail'], undefined],
])('of the picture formats %s the product page shows %s', (formats, pictureUrl) => {
  const entry = readModel(GalleryImage, { images: images(...formats) });
  expect(entry.getPDPImage?.url).toBe(pictureUrl);
});

// The chosen colour and size

const sizes = (selected?: string) =>
  ['S', 'M'].map((size) => ({
    code: `code ${size}`,
    size,
    isSelected: size === selected,
    stock: { stockLevel: size === 'S' ? 0 : 3 },
  }));

test.each([
  ['a size', { variants: sizes('M') }, ['M', 'code M', true, 3]],
  ['a sold-out size', { variants: sizes('S') }, ['S', 'code S', true, 0]],
  ['no size yet', { variants: sizes() }, ['', '', true, 9]],
  [
    'a colour and one of its sizes',
    {
      variants: [
        { code: 'red', color: 'Red' },
        { code: 'blue', color: 'Blue', isSelected: true, variants: sizes('M') },
      ],
    },
    ['M', 'code M', true, 3],
  ],
  [
    'a colour without sizes',
    { variants: [{ color: 'Red', isSelected: true, stock: { stockLevel: 5 } }] },
    ['', '', false, 5],
  ],
  ['nothing to choose', {}, ['', '', false, 9]],
])('size and stock of a product with %s chosen', (_, json, expected) => {
  const chosen = product({ stock: { stockLevel: 9 }, ...json });
  expect([
    chosen.selectedSize,
    chosen.sizeCode,
    chosen.hasSizeVariants,
    chosen.currentStock?.stockLevel,
  ]).toEqual(expected);
});

test.each([
  ['beside the price', { price: { value: 80 }, basePrice: { value: 120 } }, 120],
  ['only in the price', { price: { value: 80, wasPrice: '120' } }, 120],
  ['nowhere', { price: { value: 80 } }, undefined],
])('the price before a reduction may be %s', (_, json, expected) => {
  expect(product(json).basePrice?.value).toBe(expected);
});
