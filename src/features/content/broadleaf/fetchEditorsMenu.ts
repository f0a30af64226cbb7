import { CommerceClient } from '@/api/CommerceClient';
import { ConfigHelper } from '@/config/ConfigHelper';
import { NavigationNode } from '@/navigation/NavigationNode';

/** Editors may leave out anything. */
interface MenuRecord {
  content?: { name?: string; url?: string; children?: MenuRecord[] };
}

/** An entry with children opens a list of them, which begins with the entry's own page. */
function nodeOf({ content: { name = '', url = '', children = [] } = {} }: MenuRecord): NavigationNode {
  const page = () =>
    new NavigationNode({ nodeType: 'STATIC', navigationData: url, title: name, nodeId: url });
  const childNodes = nodesOf(children);
  return Object.assign(page(), {
    childNodes: url && childNodes.length > 0 ? [page(), ...childNodes] : childNodes,
  });
}

/** Leaves out entries without a name, and those that lead nowhere. */
const nodesOf = (records: readonly MenuRecord[]): NavigationNode[] =>
  records
    .map(nodeOf)
    .filter(({ title, navigationData, childNodes }) => title && (navigationData || childNodes.length > 0));

/** The entries of a menu that editors keep under an id. */
export async function fetchEditorsMenu(id: string): Promise<NavigationNode[]> {
  const records = await CommerceClient.get<MenuRecord[]>(
    `${ConfigHelper.getBaseBLURL()}/api/menu/menus/amplience/fetch?id=${encodeURIComponent(id)}&app=voltari&depth=-1`,
    {},
    { expects: 'list', mayBeNone: true },
  );
  return nodesOf(records);
}
