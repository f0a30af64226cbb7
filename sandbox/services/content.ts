import type { Context, MiddlewareHandler } from 'hono';
import type { Language } from '../catalogue/types';
import { choice, off, type SandboxEnv, service } from '../service';
import { contentById, contentByKey } from './content/contentItem';
import { sizeGuide } from './sizeGuide';

/** Data about the shopper that the commerce client sends. An outside host must not get it. */
const SHOPPERS = [
  'authorization',
  'access_token',
  'x-device-id',
  'x-trace-id',
  'x-request-id',
  'x-user-segment',
  'x-installed-store',
];

const refuseShoppers: MiddlewareHandler<SandboxEnv> = async (c, next) => {
  const shopperHeaders = SHOPPERS.filter((name) => c.req.header(name) !== undefined);
  if (shopperHeaders.length === 0) return next();
  return c.json({ error: { message: `Not meant for this service: ${shopperHeaders.join(', ')}` } }, 400);
};

/** Pages that the editors have published in place of the usual ones. */
const EDITIONS: Record<string, string> = {
  offers: 'offersdepartment',
  'every component': 'specimensdepartment',
};

const switches = [
  choice('edition', 'Published department pages', 'usual', ...Object.keys(EDITIONS)),
  off('closedDepartment', 'A department whose page was deleted'),
];

/** The content-delivery service. */
export const content = service('content', 'Content delivery', switches, (app) => {
  app.use(refuseShoppers);
  app.get('/c/:concept/:guide{(?:b3_)?sizeguide_[^/]+}', (c) => {
    const [, code, language] = /sizeguide_(.+)_(en|ar)$/.exec(c.req.param('guide')) ?? [];
    const guide = code && sizeGuide(code, language as Language, c.req.url);
    return guide ? c.html(guide) : c.notFound();
  });
  const answer = (way: 'key' | 'id') => (c: Context<SandboxEnv, '/content/:way/:item'>) => {
    const item = c.req.param('item');
    const { depth, format, locale } = c.req.query();
    if (depth !== 'all' || format !== 'inlined') {
      return c.json({ error: { message: 'Ask for all content inline' } }, 400);
    }
    if (locale !== 'en' && locale !== 'ar') {
      return c.json({ error: { message: `There is no locale ${locale}` } }, 400);
    }
    const find = way === 'key' ? contentByKey : contentById;
    const pictures = `${new URL(c.req.url).host}/svc/images`;
    const published = EDITIONS[c.var.setting('edition')];
    const contentItem = find(
      published && way === 'key' ? item.replace(/-[a-z]+department$/, `-${published}`) : item,
      locale,
      pictures,
    );
    if (!contentItem)
      return c.json({ error: { type: 'CONTENT_NOT_FOUND', message: `No content for ${item}` } }, 404);
    if (item.endsWith('-DepartmentListing') && c.var.isOn('closedDepartment')) {
      const { items } = contentItem as { items: object[] };
      return c.json({ content: { items: [...items, { name: 'Closed', url: '/department/closed' }] } });
    }
    return c.json({ content: contentItem });
  };
  app.get('/content/key/:item', answer('key'));
  app.get('/content/id/:item', answer('id'));
});
