import { ConfigHelper } from '@/config/ConfigHelper';
import { I18nService } from '@/i18n/I18nService';
import { isHybris } from '@/root';
import { addressInDesign } from './links/addressInDesign';
import { type Kind, meaningOf } from './links/meaningOf';
import { opensScreen } from './links/screensOfLinks';
import { getSearchParameters } from './links/searchCriteria';
import { listingRoute } from './links/searchEngines';
import type { Mover } from './mover';
import { NavigationNode } from './NavigationNode';
import { openAnyLink } from './openLink';
import type { RouteKey } from './RouteKey';

/** Pages of the web shop that menus open by the entry's id. */
const PAGE_ADDRESSES: Record<string, () => string> = {
  'return-policy': () => ConfigHelper.getHelpReturnLink(),
  'help-faqs': () => ConfigHelper.getHelpCentreLink(),
};

type Opening = [route: RouteKey, params?: object];

/** The list for the sub-entries of a menu entry, if it has any to show. */
function listOfSubEntries(node: NavigationNode, link: string): Opening | undefined {
  const { nodeType, childNodes } = node;
  if (childNodes.length === 0) return undefined;
  const isDepartment = nodeType === 'DEPARTMENT' && !link.includes('/department');
  if (link === 'showsublevel' || isDepartment) return ['departmentListing', { navigationNode: node }];
  return nodeType === 'MORE' ? ['myAccountMore', { navigationNode: node }] : undefined;
}

const toListing = (node: NavigationNode, link: string): Opening => [
  listingRoute(),
  { searchCriteria: getSearchParameters(link), navigationUrl: link, navigationNode: node },
];

const toPage =
  (readUrl: () => string) =>
  (node: NavigationNode): Opening => ['commonWebView', { navigationUrl: readUrl(), data: node }];

const OPENINGS: { [Name in Kind]?: (node: NavigationNode, link: string) => Opening } = {
  department: (node) => ['department', { department: node }],
  brands: (node) => ['shopMoreBrands', { navigationNode: node }],
  offers: (_, link) => ['offers', isHybris ? { navigationUrl: link } : undefined],
  search: toListing,
  category: toListing,
  brandListing: toListing,
  categoryShop: toListing,
  writeToUs: () => ['writeToUs'],
  blog: toPage(() => ConfigHelper.getBlogURL()),
  catalogue: toPage(() => ConfigHelper.getCatalogURL()),
  helpShipping: toPage(() => ConfigHelper.getHelpShippingLink()),
  inHouseLanding: ({ title, nodeId }, link) => [
    'inHouseLandingScreen',
    { title, navigationLink: link, nodeId },
  ],
};

/** Separate pages, even when their address looks like a listing's. */
const PAGES: Kind[] = ['staticLanding', 'modularLanding', 'department', 'brands', 'brand', 'offers'];

/** Opens a menu entry. Anything else is shown as a web page. */
export function openMenuEntry(target: unknown, navigation: Mover): void {
  const push = ([route, params]: Opening) => navigation.push(route, params);
  if (!(target instanceof NavigationNode)) {
    push(['commonWebView', { data: target }]);
    return;
  }
  const { title, nodeId = '', navigationData: link = '' } = target;
  const { kind } = meaningOf(link, PAGES);
  const list = listOfSubEntries(target, link);
  const pageId = Object.keys(PAGE_ADDRESSES).find((id) => nodeId.includes(id));

  if (list) push(list);
  else if (kind === 'brand') {
    const landing = 'conceptLandingScreen';
    navigation.navigate(landing, { title, navigationLink: link });
  } else if (OPENINGS[kind]) push(OPENINGS[kind](target, link));
  else if (pageId) push(toPage(PAGE_ADDRESSES[pageId])(target));
  else if (opensScreen(kind, 'menu')) openAnyLink(link, navigation);
  else push(['commonWebView', { data: target }]);
}

export const openContactPage = (navigation: Mover): void =>
  openMenuEntry(
    new NavigationNode({
      nodeType: 'STATIC',
      navigationData: addressInDesign(ConfigHelper.getContactUsUrl, ConfigHelper.getContactUsRevampUrl),
      title: I18nService.t('myAccount:contactUs'),
    }),
    navigation,
  );
