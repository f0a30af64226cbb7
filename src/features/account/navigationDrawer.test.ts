/*
 * Runs made-up menus through `navigationDrawer` and `drawerRows` and compares the node ids that
 * come out, in order. Each case also checks that the menu passed in stays as it was.
 */
import { beforeAll, expect, test } from 'vitest';
import { configuration } from '@/config/configuration';
import { I18nService } from '@/i18n/I18nService';
import { drawerRows, navigationDrawer } from './navigationDrawer';

beforeAll(() => I18nService.init());

const node = (nodeType: string, nodeId: string, ...childNodes: object[]) => ({
  nodeType,
  nodeId,
  title: nodeId,
  childNodes,
});
const page = (nodeId: string) => node('STATIC', nodeId);
/**
 * Groups count only as children of a ROOT node, so each menu is wrapped in one.
 */
const tree = (...childNodes: object[]) => ({ navNodes: [node('ROOT', 'root', ...childNodes)] });
const more = node('MORE', 'more', page('apps'));

// In the second case "last" comes before "first" because groups are put in at the front. The
// department is dropped, and the rows are the settings and page "b" of "last", then "more".
test.each<
  [what: string, tree: ReturnType<typeof tree> | null, isMoreOn: boolean, groups: string[], rows: string[]]
>([
  ['nothing', null, true, [], []],
  [
    'two groups, a department and more',
    tree(
      node('STATIC', 'first', page('a')),
      node('DEPARTMENT', 'women'),
      more,
      node('STATIC', 'last', page('b')),
    ),
    true,
    ['last', 'first', 'more'],
    ['account-settings', 'b', 'more'],
  ],
  [
    'more, switched off',
    tree(more, node('STATIC', 'one', page('a'))),
    false,
    ['one'],
    ['account-settings', 'a'],
  ],
  [
    'settings of its own',
    tree(node('STATIC', 'one', page('a'), page('account-settings'))),
    true,
    ['one'],
    ['a', 'account-settings'],
  ],
  ['an empty group', tree(node('STATIC', 'one')), true, ['one'], []],
])('a menu with %s', (_, menu, isMoreEnabled, groups, rows) => {
  configuration.change({ isMoreEnabled });
  // Settings rows are added to nodes read from the menu, so this copy shows whether they leak into
  // the caller's data.
  const before = JSON.stringify(menu);
  expect(navigationDrawer(menu).map(({ nodeId }) => nodeId)).toEqual(groups);
  expect(drawerRows(menu).map(({ nodeId }) => nodeId)).toEqual(rows);
  expect(JSON.stringify(menu)).toBe(before);
});
