import { expect, it } from 'vitest';
import { conceptCodes, concepts } from '../catalogue/concepts';
import { createSandbox } from '../program';
import { parsePictureName } from './parsePictureName';
import { bannerName, parseFileName, pictureName, swatchName, tileName, wordmarkName } from './pictureName';

const look = { ink: 'rose', pattern: 'floral' } as const;

it.each([
  [
    pictureName({ shape: 'dress' }, look, 'styled'),
    { type: 'product', shape: 'dress', ...look, view: 'styled' },
  ],
  [tileName('sofa', 'sage'), { type: 'tile', shape: 'sofa', ink: 'sage' }],
  [swatchName(look), { type: 'swatch', ...look }],
  [bannerName('new-season', 'ar'), { type: 'banner', stage: 'new-season', caption: 'ar' }],
  [bannerName('women'), { type: 'banner', stage: 'women' }],
  [wordmarkName('zento'), { type: 'wordmark', concept: 'zento' }],
])('"%s" names a picture, also with a file ending and a query', (name, picture) => {
  expect(name).toMatch(/^[a-z\d_-]+$/);
  expect(parsePictureName(name)).toEqual(picture);
  expect(parsePictureName(`${name}.png?w=400&fmt=webp`)).toEqual(picture);
});

it.each([
  '',
  'dress',
  'dress_rose_floral',
  'dress_rose_floral_front_front',
  // No shop sells it.
  'dress_maroon_leopard_front',
  'banner_women_fr',
  'constructor_rose_plain_front',
  'dress_tostring_plain_front',
  '../../etc/passwd',
])('"%s" names no picture', (name) => expect(parsePictureName(name)).toBeUndefined());

it('knows the name of every picture on every department’s page', async () => {
  const { fetch } = createSandbox();
  const item = async (key: string) => {
    const url = `http://localhost/svc/content/content/key/${key}?depth=all&format=inlined&locale=en`;
    return (await fetch(new Request(url))).text();
  };
  const named = new Set<string>();
  for (const concept of conceptCodes) {
    const site = concept + concepts[concept].countries[0];
    const keys = [...(await item(`${site}-DepartmentListing`)).matchAll(/"\/department\/(\w+)"/g)];
    const pages = keys.flatMap(([, key]) => [`${site}-${key}department`, `${site}-${key}Categorypage`]);
    for (const page of await Promise.all(pages.map(item)))
      for (const [, name] of page.matchAll(/"name":"([\w-]+)"/g)) {
        const file = parseFileName(name);
        if (file) named.add(file.picture);
      }
  }
  expect(named.size).toBeGreaterThan(60);
  expect([...named].filter((name) => !parsePictureName(name))).toEqual([]);
});
