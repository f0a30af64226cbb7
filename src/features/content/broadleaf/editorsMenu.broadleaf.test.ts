import { expect, test } from 'vitest';
import { startStore } from '@/testing/render';
import { runAs } from '@/testing/runAs';
import { sandbox } from '@/testing/sandbox';
import { editorsMenu } from './editorsMenu';

test('a menu entry opens its page, or the list of its sub-entries', async () => {
  runAs();
  startStore();
  const [clothing] = await editorsMenu('menu-znwomen');
  const [own, first] = clothing.childNodes;
  expect([own.title, own.navigationData]).toEqual(['Clothing', '/c/znwomen-clothing']);
  expect(first.navigationData).toMatch(/^\/c\/znwomen-clothing-/);
  expect(first.childNodes).toEqual([]);

  sandbox.shared.settingsOf('broadleaf').failure = 'error';
  await expect(editorsMenu('menu-znwomen')).rejects.toThrow();
});
