/** Menus that editors keep for the Broadleaf shops, by the category that they begin at. */
import type { Hono } from 'hono';
import { findCategory } from '../../catalogue/catalogue';
import type { Category } from '../../catalogue/categories';
import type { SandboxEnv } from '../../service';
import { refuse } from '../broadleaf/refuse';
import { categoryLink } from './banners';

const childrenOf = ({ children }: Category): Category[] =>
  children.flatMap((code) => findCategory(code) ?? []).filter(({ products }) => products.length > 0);

const entry = ({ code, name }: Category) => ({ name: name.en, url: categoryLink(code) });

/** The editors' additions to the account's menu, by language. */
const ACCOUNT: Partial<Record<string, object[]>> = {
  'account-en': [{ content: { name: 'Our stores', url: '/storelocator' } }],
  'account-ar': [{ content: { name: 'متاجرنا', url: '/storelocator' } }],
};

export function menuRoutes(app: Hono<SandboxEnv>): void {
  app.get('/api/menu/menus/amplience/fetch', (c) => {
    const written = ACCOUNT[c.req.query('id') ?? ''];
    if (written) return c.json(written);
    const category = findCategory(c.req.query('id')?.replace(/^menu-/, '') ?? '');
    if (!category) return refuse(c, 404, 'MENU_NOT_FOUND');
    return c.json(
      childrenOf(category).map((section) => ({
        content: {
          ...entry(section),
          children: childrenOf(section).map((child) => ({ content: entry(child) })),
        },
      })),
    );
  });
}
