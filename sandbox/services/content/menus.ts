/** Menus that editors keep for the Broadleaf shops, by the category that they begin at. */
import type { Hono } from 'hono';
import { findCategory } from '../../catalogue/catalogue';
import type { Category } from '../../catalogue/categories';
import type { Language } from '../../catalogue/types';
import type { SandboxEnv } from '../../service';
import { refuse } from '../broadleaf/refuse';
import { categoryLink, categoryTiles, scene } from './banners';
import { departmentsOf, scenesOf } from './departments';
import { type Edition, editionOf, image, say } from './Edition';
import { carousel } from './pieces';

const childrenOf = ({ children }: Category): Category[] =>
  children.flatMap((code) => findCategory(code) ?? []).filter(({ products }) => products.length > 0);

const entry = (edition: Edition, { code, name }: Category) => ({
  name: say(edition, name),
  url: categoryLink(code),
});

/** The departments of a page's menu. Each opens a menu of its own, and the last one a page. */
export function departmentMenu(edition: Edition) {
  const categories = departmentsOf(edition).map(({ category }) => category);
  const tiles = categoryTiles(edition, categories);
  const departments = tiles.map((tile, at) => ({
    ...tile,
    deliveryId: `menu-${edition.language}-${categories[at].code}`,
  }));
  const offers = {
    bannerTitle: say(edition, { en: 'Offers', ar: 'العروض' }),
    mobileImage: image(edition, 'tile_tote_sand', 240, 240),
    urlLinkList: ['/offers'],
  };
  return carousel(edition, 'menu', undefined, '1X3', [...departments, offers], {
    type: 'QRTMenuNavigationComponent',
  });
}

/** Shows a category in a few scenes. */
function bannerEntry(edition: Edition, category: Category) {
  const [key] = category.code.slice(edition.concept.prefix.length).split('-');
  const banners = scenesOf(edition, key)
    .slice(0, 4)
    .map((stage) => scene(edition, stage, category, [360, 450], 'bannerRailTemplate'));
  return {
    name: say(edition, category.name),
    type: 'QRTBanner',
    categoryBanners: banners.map(({ urlLinkList: [urlLink], mobileImage }) => ({
      urlLink,
      mwebimage: mobileImage,
    })),
  };
}

/** The editors' additions to the account's menu, by language. */
const ACCOUNT: Partial<Record<string, object[]>> = {
  'account-en': [{ content: { name: 'Our stores', url: '/storelocator' } }],
  'account-ar': [{ content: { name: 'متاجرنا', url: '/storelocator' } }],
};

export function menuRoutes(app: Hono<SandboxEnv>): void {
  app.get('/api/menu/menus/amplience/fetch', (c) => {
    const written = ACCOUNT[c.req.query('id') ?? ''];
    if (written) return c.json(written);
    const [, language, code = ''] = /^menu-(en|ar)-(.+)$/.exec(c.req.query('id') ?? '') ?? [];
    const category = findCategory(code);
    const pictures = `${new URL(c.req.url).host}/svc/images`;
    const edition = category && editionOf(`${category.concept}ae`, language as Language, pictures);
    if (!edition) return refuse(c, 404, 'MENU_NOT_FOUND');
    const sections = childrenOf(category).map((section, at) => {
      const children = childrenOf(section).map((child) => ({ content: entry(edition, child) }));
      // Some headings have no page of their own.
      const isHeading = at % 2 === 1 && children.length > 0;
      return { ...entry(edition, section), ...(isHeading && { url: undefined }), children };
    });
    return c.json([bannerEntry(edition, category), ...sections].map((content) => ({ content })));
  });
}
