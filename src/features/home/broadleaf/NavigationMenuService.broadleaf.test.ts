import { beforeEach, expect, test } from 'vitest';
import { startStore } from '@/testing/render';
import { runAs } from '@/testing/runAs';
import { sandbox } from '@/testing/sandbox';
import { NavigationMenuService } from './NavigationMenuService';

beforeEach(() => {
  runAs();
  startStore();
});

test('a menu comes whole, also where an entry lacks what the others have', async () => {
  const entries = await NavigationMenuService.getNavigationNodes('menu-znwomen');
  expect(entries.length).toBeGreaterThan(1);
  expect(entries.at(-1)).toMatchObject({ meta: { deliveryId: '', hierarchy: { parentId: '' } } });
  expect(entries[0].categoryBanners[0].getImageUrl()).toMatch(/^https?:\/\/.+\/i\//);
  expect(entries[0].children[0]).toMatchObject({ navigationData: 'child-static-content' });
});

test('a menu that is gone or cannot be read is empty', async () => {
  expect(await NavigationMenuService.getNavigationNodes('menu-none')).toEqual([]);
  sandbox.shared.settingsOf('broadleaf').failure = 'error';
  expect(await NavigationMenuService.getNavigationNodes('menu-znwomen')).toEqual([]);
});
