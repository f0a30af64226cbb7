import { CommerceClient } from '@/api/CommerceClient';
import { ConfigHelper } from '@/config/ConfigHelper';
import { NavigationNode } from '@/navigation/NavigationNode';
import { getMediaUrl } from '../transform/contentImage';
import type { DeliveredImage } from '../transform/DeliveredContent';

/** Editors may leave out anything. */
interface MenuRecord {
  content?: {
    name?: string;
    url?: string;
    /** "QRTBanner" for an entry with banners. */
    type?: string;
    categoryBanners?: { urlLink?: string; mwebimage?: DeliveredImage }[];
    children?: MenuRecord[];
  };
}

interface EditorsMenu {
  /** Entries that are shown by their picture. */
  banners: NavigationNode[];
  entries: NavigationNode[];
}

const createEntry = (title: string, url: string, image = ''): NavigationNode =>
  new NavigationNode({ nodeType: 'STATIC', navigationData: url, title, nodeId: url, image });

/** An entry with children opens a list of them, which begins with the entry's own page. */
function nodeOf({ content: { name = '', url = '', children = [] } = {} }: MenuRecord): NavigationNode {
  const ownPage = createEntry(name, url);
  const childNodes = nodesOf(children);
  if (childNodes.length === 0) return ownPage;
  return Object.assign(createEntry(name, url), {
    navigationData: 'showsublevel',
    childNodes: url ? [ownPage, ...childNodes] : childNodes,
  });
}

/** Leaves out entries without a name, and those that lead nowhere. */
const nodesOf = (records: readonly MenuRecord[]): NavigationNode[] =>
  records
    .map(nodeOf)
    .filter(({ title, navigationData, childNodes }) => title && (navigationData || childNodes.length > 0));

function bannersOf({ content: { name = '', type, categoryBanners = [] } = {} }: MenuRecord) {
  if (type !== 'QRTBanner') return [];
  return categoryBanners
    .map(({ urlLink = '', mwebimage }) => createEntry(name, urlLink, getMediaUrl(mwebimage)))
    .filter(({ navigationData, image }) => navigationData && image);
}

/** The menu that editors keep under an id. */
export async function fetchEditorsMenu(id: string): Promise<EditorsMenu> {
  const records = await CommerceClient.get<MenuRecord[]>(
    `${ConfigHelper.getBaseBLURL()}/api/menu/menus/amplience/fetch?id=${encodeURIComponent(id)}&app=voltari&depth=-1`,
    {},
    { expects: 'list', mayBeNone: true },
  );
  return { banners: records.flatMap(bannersOf), entries: nodesOf(records) };
}
