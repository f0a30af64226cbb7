import { expect, test, vi } from 'vitest';
import { openMenuEntry } from '@/navigation/openMenuEntry';
import { startStore } from '@/testing/render';
import { runAs } from '@/testing/runAs';
import { answerWith, sandbox } from '@/testing/sandbox';
import { fetchEditorsMenu } from './fetchEditorsMenu';

test('a menu entry opens its page, or the list of its sub-entries', async () => {
  runAs();
  startStore();
  const { banners, entries } = await fetchEditorsMenu('menu-en-znwomen');
  const [clothing, accessories] = entries;
  const [clothingLink, first] = clothing.childNodes;
  expect([clothingLink.title, clothingLink.navigationData]).toEqual(['Clothing', '/c/znwomen-clothing']);
  expect(first.navigationData).toMatch(/^\/c\/znwomen-clothing-/);
  expect(first.childNodes).toEqual([]);
  // A heading without a page of its own opens its list, too.
  for (const entry of [clothing, accessories]) {
    const push = vi.fn();
    openMenuEntry(entry, { push, navigate: push, replace: push });
    expect(push).toHaveBeenCalledWith('departmentListing', { navigationNode: entry });
  }

  expect(banners.map(({ title }) => title)).toEqual(Array(4).fill('Women'));
  for (const { image, navigationData } of banners) {
    expect(image).toMatch(/^http.+\/i\/varnel\/./);
    expect(navigationData).toMatch(/^\/c\/znwomen/);
  }

  expect(await fetchEditorsMenu('none')).toEqual({ banners: [], entries: [] });
  sandbox.shared.settingsOf('broadleaf').failure = 'error';
  await expect(fetchEditorsMenu('menu-en-znwomen')).rejects.toThrow();
});

test('the list of an entry without a page of its own has only the sub-entries that lead somewhere', async () => {
  runAs();
  startStore();
  const unfinished = [{ content: { name: 'Soon' } }, { content: { url: '/unnamed' } }, { content: {} }];
  const children = [...unfinished, { content: { name: 'Hours', url: '/hours' } }];
  answerWith('/fetch', [...unfinished, { content: { name: 'Our shops', children } }]);
  const { entries } = await fetchEditorsMenu('any');
  const [shops, ...others] = entries;
  expect([shops.title, others]).toEqual(['Our shops', []]);
  expect(shops.childNodes.map(({ title }) => title)).toEqual(['Hours']);
});
