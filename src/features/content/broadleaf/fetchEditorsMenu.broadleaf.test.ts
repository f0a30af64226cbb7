import { expect, test } from 'vitest';
import { startStore } from '@/testing/render';
import { runAs } from '@/testing/runAs';
import { sandbox } from '@/testing/sandbox';
import { fetchEditorsMenu } from './fetchEditorsMenu';

test('a menu entry opens its page, or the list of its sub-entries', async () => {
  runAs();
  startStore();
  const [clothing] = await fetchEditorsMenu('menu-znwomen');
  const [clothingLink, first] = clothing.childNodes;
  expect([clothingLink.title, clothingLink.navigationData]).toEqual(['Clothing', '/c/znwomen-clothing']);
  expect(first.navigationData).toMatch(/^\/c\/znwomen-clothing-/);
  expect(first.childNodes).toEqual([]);

  sandbox.shared.settingsOf('broadleaf').failure = 'error';
  await expect(fetchEditorsMenu('menu-znwomen')).rejects.toThrow();
});
