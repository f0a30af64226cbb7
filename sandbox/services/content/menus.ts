/** Menus that editors keep for the Broadleaf shops, by the category that they begin at. */
import type { Hono } from 'hono';
import { findCategory } from '../../catalogue/catalogue';
import type { Category } from '../../catalogue/categories';
import type { SandboxEnv } from '../../service';
import { refuse } from '../broadleaf/refuse';
import { categoryLink, categoryTiles } from './banners';
import { editionOf } from './Edition';

const childrenOf = ({ children }: Category): Category[] =>
  children.flatMap((code) => findCategory(code) ?? []).filter(({ products }) => products.length > 0);

const entry = ({ code, name }: Category) => ({ name: name.en, url: categoryLink(code) });

/** The editors' additions to the account's menu, by language. */
const ACCOUNT: Partial<Record<string, object[]>> = {
  'account-en': [{ content: { name: 'Our stores', url: '/storelocator' } }],
  'account-ar': [{ content: { name: 'متاجرنا', url: '/storelocator' } }],
};

/** The last entry lacks some fields of the others. */
export function menuRoutes(app: Hono<SandboxEnv>): void {
  app.get('/api/menu/menus/amplience/fetch', (c) => {
    const written = ACCOUNT[c.req.query('id') ?? ''];
    if (written) return c.json(written);
    const category = findCategory(c.req.query('id')?.replace(/^menu-/, '') ?? '');
    const pictures = `${new URL(c.req.url).host}/svc/images`;
    const edition = category && editionOf(`${category.concept}kw`, 'en', pictures);
    if (!category || !edition) return refuse(c, 404, 'MENU_NOT_FOUND');
    const sections = childrenOf(category);
    return c.json(
      sections.map((section, at) => ({
        content: {
          ...entry(section),
          displayOrder: at,
          type: at === 0 ? 'QRTBanner' : 'QRTMenu',
          ...(at === 0 && {
            categoryBanners: categoryTiles(edition, sections.slice(0, 2)).map((tile) => ({
              urlLink: tile.urlLinkList[0],
              mwebimage: tile.mobileImage,
            })),
          }),
          ...(at < sections.length - 1 && {
            _meta: { deliveryId: `menu-${section.code}`, hierarchy: { parentId: category.code } },
          }),
          children: childrenOf(section).map((child) => ({ content: entry(child) })),
        },
      })),
    );
  });
}
