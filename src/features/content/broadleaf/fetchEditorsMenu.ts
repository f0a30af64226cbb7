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
  return Object.assign(page(), {
    childNodes: [...(url && children.length > 0 ? [page()] : []), ...children.map(nodeOf)],
  });
}

/** The entries of a menu that editors keep under an id. */
export async function fetchEditorsMenu(id: string): Promise<NavigationNode[]> {
  const records = await CommerceClient.get<MenuRecord[]>(
    `${ConfigHelper.getBaseBLURL()}/api/menu/menus/amplience/fetch?id=${encodeURIComponent(id)}&app=voltari&depth=-1`,
    {},
    { expects: 'list', mayBeNone: true },
  );
  return records.map(nodeOf);
}
