import { ConfigHelper } from '@/config/ConfigHelper';
import { I18nService } from '@/i18n/I18nService';
import { readModel } from '@/models/model';
import { NavigationNode } from '@/navigation/NavigationNode';

type Json = Record<string, unknown>;

const SETTINGS = 'account-settings';

const settingsRow = (): NavigationNode =>
  readModel(NavigationNode, {
    nodeId: SETTINGS,
    nodeType: 'STATIC',
    title: I18nService.t('myAccount:settings'),
    navigationData: 'AccountSettings',
    iconLeft: 'settings-menu',
  });

/**
 * The account's menu as editors wrote it: groups of pages, the last group first and each with its settings at the
 * head, then the pages under "more". The shop's own menu is left out.
 */
export function navigationDrawer(tree: Json | null): NavigationNode[] {
  const groups: NavigationNode[] = [];
  const more: NavigationNode[] = [];
  for (const root of (tree?.navNodes ?? []) as Json[]) {
    const { nodeType, childNodes } = readModel(NavigationNode, root);
    if (nodeType !== 'ROOT') continue;
    for (const node of childNodes as NavigationNode[]) {
      if (node.nodeType === 'MORE' && ConfigHelper.isMoreEnabled()) more.push(node);
      if (node.nodeType !== 'STATIC') continue;
      const { childNodes: pages } = node;
      if (pages.length > 0 && !pages.some(({ nodeId }) => nodeId === SETTINGS)) {
        node.childNodes = [settingsRow(), ...pages];
      }
      groups.unshift(node);
    }
  }
  return [...groups, ...more];
}

/** Rows of this menu for the account page: those of the first group, then those under "more". */
export function drawerRows(tree: Json | null): NavigationNode[] {
  const drawer = navigationDrawer(tree);
  const [group] = drawer;
  if (group?.nodeType !== 'STATIC' || group.childNodes.length === 0) return [];
  return [...(group.childNodes as NavigationNode[]), ...drawer.filter(({ nodeType }) => nodeType === 'MORE')];
}
