import { expect, test } from 'vitest';
import { catalogue } from '../catalogue/catalogue';
import { conceptCodes, concepts } from '../catalogue/concepts';
import { sizesOf } from '../catalogue/sizes';
import { createSandbox } from '../program';
import { sizeGuide } from './sizeGuide';

const { fetch } = createSandbox();

const ask = (item: string, locale = 'en', headers = {}) =>
  fetch(
    new Request(
      `http://localhost/svc/content/content/key/${item}?depth=all&format=inlined&locale=${locale}`,
      { headers },
    ),
  );

test.each(conceptCodes)('every department of %s has its pages', async (concept) => {
  const site = concept + concepts[concept].countries[0];
  for (const locale of ['en', 'ar']) {
    const { content } = await (await ask(`${site}-DepartmentListing`, locale)).json();
    const keys = content.items.flatMap(({ name, url }: { name: string; url: string }) =>
      name && url.startsWith('/department/') ? [url.split('/')[2]] : [],
    );
    expect(keys.length).toBeGreaterThan(0);
    for (const key of keys) {
      for (const kind of ['department', 'Categorypage']) {
        const answer = await ask(`${site}-${key}${kind}`, locale);
        expect(answer.status, `${key} ${kind}`).toBe(200);
        expect((await answer.json()).content.slots.length).toBeGreaterThan(0);
      }
    }
  }
});

test.each([
  ['a key in another case', 'ZentoAE-womendepartment', {}, 404],
  ['a key without content', 'zentoae-gardendepartment', {}, 404],
  ['a call with the shopper’s token', 'zentoae-womendepartment', { authorization: 'Bearer 1' }, 400],
  ['a call with the phone’s id', 'zentoae-womendepartment', { 'x-device-id': '1' }, 400],
])('%s is refused', async (_, item, headers, status) => {
  expect((await ask(item, 'en', headers)).status).toBe(status);
});

test('every size guide has the sizes of its products, each with its measures', () => {
  for (const { name, sizeGuide: code, colours } of catalogue().products) {
    const guide = code && sizeGuide(code, 'en', 'http://localhost');
    // Some special products have sizes of their own.
    for (const { size } of guide ? colours.flatMap(({ skus }) => skus) : [])
      if (size && sizesOf(size.system).includes(size))
        expect(guide, name.en).toMatch(new RegExp(`<td>${size.label.en}</td><td>[\\d.]+</td>`));
  }
});
