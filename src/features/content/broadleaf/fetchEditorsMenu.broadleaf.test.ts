import { expect, test } from 'vitest';
import { startStore } from '@/testing/render';
import { runAs } from '@/testing/runAs';
import { answerWith, sandbox } from '@/testing/sandbox';
import { fetchEditorsMenu } from './fetchEditorsMenu';

test('a menu entry opens its page, or the list of its sub-entries', async () => {
  runAs();
  startStore();
  const [clothing] = await fetchEditorsMenu('menu-znwomen');
  const [clothingLink, first] = clothing.childNodes;
  expect([clothingLink.title, clothingLink.navigationData]).toEqual(['Clothing', '/c/znwomen-clothing']);
  expect(first.navigationData).toMatch(/^\/c\/znwomen-clothing-/);
  expect(first.childNodes).toEqual([]);

  expect(await fetchEditorsMenu('none')).toEqual([]);
  sandbox.shared.settingsOf('broadleaf').failure = 'error';
  await expect(fetchEditorsMenu('menu-znwomen')).rejects.toThrow();
});

test('the list of an entry without a page of its own has only the sub-entries', async () => {
  runAs();
  startStore();
  const children = [{ content: { name: 'Hours', url: '/hours' } }];
  answerWith('/fetch', [{ content: { name: 'Our shops', children } }]);
  const [shops] = await fetchEditorsMenu('any');
  expect(shops.childNodes.map(({ title }) => title)).toEqual(['Hours']);
});
