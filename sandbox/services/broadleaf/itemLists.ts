/*
 * Serves a signed-in customer's saved product lists: paged reading, creating, renaming, deleting,
 * and adding or removing entries. needsTag stands in front of the handlers and lets a request
 * through only if the customer in its tag is the signed-in account. The handlers rely on that when
 * they build the owner for the list functions. Where an answer shows a list, listRecord adds
 * product data and a picture address from the catalogue to the stored entries.
 */
import type { Context, Hono, MiddlewareHandler } from 'hono';
import { find } from '../../catalogue/catalogue';
import { isConceptCode } from '../../catalogue/concepts';
import {
  addEntries,
  createList,
  deleteList,
  findList,
  type ListEntry,
  type ListOwner,
  listsOf,
  removeEntry,
  renameList,
  type SavedList,
} from '../../lists/lists';
import { pictureName, views } from '../../pictures/pictureName';
import type { SandboxEnv } from '../../service';
import { shopperOf } from '../caller';
import { picturesOf } from '../search/pictureAddress';
import { refuse } from './refuse';

const LISTS = '/api/item-lists/lists';

/** The tag names the lists' shop and customer: "wl_zento-kw_C1". */
function tagOf(c: Context<SandboxEnv>) {
  // The example splits into "wl", "zento-kw" and "C1", and the shop is the part before the hyphen,
  // "zento". The default for the application matters: a header without an underscore would
  // otherwise fail at the next split.
  const [kind, application = '', customer] = (c.req.header('c-tag') ?? '').split('_');
  const [shop] = application.split('-');
  return kind === 'wl' && isConceptCode(shop) ? { shop, customer } : undefined;
}

/**
 * Call this only behind needsTag. Spreading an absent shopper does not throw; it would quietly
 * give an owner without an account.
 */
const ownerOf = (c: Context<SandboxEnv>): ListOwner => ({ ...shopperOf(c)!, shop: tagOf(c)?.shop });

/**
 * The order decides the status: no sign-in gives 401, an unusable tag 400, and a tag of another
 * customer 403.
 */
const needsTag: MiddlewareHandler<SandboxEnv> = async (c, next) => {
  const account = shopperOf(c);
  if (!account) return refuse(c, 401, 'UNAUTHORIZED', 'Sign in first');
  const tag = tagOf(c);
  if (!tag) return refuse(c, 400, 'TAG_MISSING', 'c-tag names no list owner');
  return tag.customer === account.id ? next() : refuse(c, 403, 'FORBIDDEN', 'Somebody else’s lists');
};

function listRecord(c: Context<SandboxEnv>, { id, name, changedAt, entries }: SavedList) {
  const address = picturesOf(c.req.url);
  return {
    id,
    name,
    lastModifiedTime: new Date(changedAt).toISOString(),
    attributes: { itemCount: entries.length },
    items: entries.map(({ id: entry, colour: colourId, sku, variantId = colourId }: ListEntry) => {
      // The colour of a stored entry must still be in the catalogue. One that isn't makes the
      // whole answer fail, not just its entry.
      const { product, colour } = find(colourId)!;
      return {
        id: entry,
        itemSkuRef: { sku, productId: product.id, variantId },
        attributes: {
          [product.id]: { contentUrl: address(pictureName(product, colour, views[0]), 330, 446) },
        },
      };
    }),
  };
}

interface Item {
  sku?: string;
  id?: string;
  productcode?: string;
}

/** Lists of products that a customer keeps; "My Favourites" is one of them. */
export function itemListRoutes(app: Hono<SandboxEnv>): void {
  const findOwnList = (c: Context<SandboxEnv>): SavedList =>
    findList(c.var.world, ownerOf(c), c.req.param('list')!);

  // Hono runs matching handlers in the order of registration, so this must stay above the routes
  // with a list id, which name no guard of their own.
  app.use(`${LISTS}/*`, needsTag);
  app.get(LISTS, needsTag, (c) => {
    const lists = listsOf(c.var.world, ownerOf(c));
    // Pages count from 0: page 1 with size 20 takes the lists at positions 20 to 39. The total
    // below counts all lists, not just this page.
    const [page, size] = [Number(c.req.query('page') ?? 0), Number(c.req.query('size') ?? 20)];
    const content = lists.slice(page * size, (page + 1) * size).map((list) => listRecord(c, list));
    return c.json({ content, totalElements: lists.length });
  });
  app.post(LISTS, needsTag, async (c) => {
    const { name = '' } = await c.req.json<{ name?: string }>();
    return c.json(listRecord(c, createList(c.var.world, ownerOf(c), name)));
  });
  app.patch(`${LISTS}/:list`, async (c) => {
    const { name = '' } = await c.req.json<{ name?: string }>();
    return c.json(listRecord(c, renameList(c.var.world, ownerOf(c), c.req.param('list'), name)));
  });
  app.delete(`${LISTS}/:list`, (c) => {
    deleteList(c.var.world, ownerOf(c), c.req.param('list'));
    return c.body(null, 204);
  });
  app.post(`${LISTS}/:list/items`, async (c) => {
    const { items = [] } = await c.req.json<{ items?: Item[] }>();
    const isKnown = ({ sku, id, productcode }: Item) => id && find(sku ?? '')?.product.id === productcode;
    // The check covers the whole request before the list is touched, so one refused item keeps the
    // others out too.
    if (!items.every(isKnown)) return refuse(c, 400, 'ITEM_INVALID', 'An item names no product');
    const list = findOwnList(c);
    // Skus and ids travel as two arrays that match by position, so neither may be filtered or
    // sorted alone.
    addEntries(
      list,
      items.map(({ sku = '' }) => sku),
      items.map(({ id }) => id),
    );
    return c.json(listRecord(c, list));
  });
  app.delete(`${LISTS}/:list/items/:item`, (c) => {
    removeEntry(findOwnList(c), ({ id }) => id === c.req.param('item'));
    return c.body(null, 204);
  });
}
