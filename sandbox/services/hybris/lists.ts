/*
 * Answers the calls about a shopper's favourites and named lists, and about shared lists. callsOf
 * gathers the world, the account and the record builders for one call, and the handlers pass them
 * to the list functions. Changes to named lists run through runListChange, which reports a refusal
 * inside a 200 answer; in the favourites routes and the reads a refusal is thrown on to the app's
 * error handler. Product codes from a request go through codeFrom before they are stored or
 * compared, because the entries hold colour ids.
 */
import type { Context, Hono } from 'hono';
import { find, imageFormatOf } from '../../catalogue/catalogue';
import {
  addEntries,
  createList,
  deleteList,
  FAVOURITES,
  favouritesOf,
  findByName,
  findList,
  findShared,
  listsOf,
  removeEntry,
  renameList,
  type SavedList,
} from '../../lists/lists';
import { pictureName, views } from '../../pictures/pictureName';
import { Refusal } from '../../Refusal';
import type { SandboxEnv } from '../../service';
import { shopperOf } from '../caller';
import { picturesOf } from '../search/pictureAddress';
import { needsShopper } from './access';
import { conceptOf, formOf } from './calls';
import { WORDS } from './refusals';

const SITE = '/v2/:site/:language';
const WISH_LIST = `${SITE}/customer/wishlist/current`;
const LISTS = `${SITE}/mylists`;
const PAGE = 10;

/**
 * A missing list counts as empty, so a shopper without favourites gets an empty answer instead of
 * an error.
 */
const codesOf = (list?: SavedList): string[] => list?.entries.map(({ colour }) => colour) ?? [];

/**
 * Two codes that find resolves to the same colour become the same entry.
 */
const codeFrom = (code = ''): string => {
  const article = find(code);
  if (!article) throw new Refusal('unknown product');
  return article.colour.id;
};

/** The list functions for the calling shopper. */
function callsOf(c: Context<SandboxEnv>) {
  const { world } = c.var;
  // needsShopper must run before this, since the shopper is taken as present. The account is a
  // copy with the shop added, so setting a field on it does not reach the object from shopperOf.
  const account = { ...shopperOf(c)!, shop: conceptOf(c) };
  const address = picturesOf(c.req.url);

  const pictures = (list: SavedList, width: number, count: number): string[] =>
    list.entries.slice(0, count).flatMap(({ colour: id }) => {
      const { product, colour } = find(id)!;
      // Pictures are asked for at twice the nominal size. Width 165 gives 330 by 330 for a square
      // product and otherwise 330 by 446, as 165 * 1.35 * 2 = 445.5 is rounded up.
      const height = imageFormatOf(product) === 'SQUARE' ? width : width * 1.35;
      return address(pictureName(product, colour, views[0]), width * 2, Math.round(height * 2));
    });

  return {
    world,
    account,
    // The first entry gives the large picture and the second to fifth give the small ones, so a
    // list of one has no small pictures. isProductInWishList appears only when a product was asked
    // about.
    summaryOf: (list: SavedList, product?: string) => ({
      guid: list.id,
      displayName: list.name,
      count: list.entries.length,
      lastModifiedTime: new Date(list.changedAt).toISOString(),
      data: [
        { imageFormat: '165WX165H', imgUrl: pictures(list, 165, 1) },
        { imageFormat: '65WX65H', imgUrl: pictures(list, 65, 5).slice(1) },
      ],
      ...(product && { isProductInWishList: codesOf(list).includes(product) }),
    }),
    // Sorts a copy, because sort works in place and would reorder the array from listsOf.
    newestFirst: () => [...listsOf(world, account)].sort((a, b) => b.changedAt - a.changedAt),
  };
}

type Calls = ReturnType<typeof callsOf>;

/** Changes a named list. A refusal is part of the answer, which has status 200. */
async function runListChange(c: Context<SandboxEnv>, change: (calls: Calls) => unknown): Promise<Response> {
  try {
    // The await matters: without it, the refusal of an asynchronous change would escape this
    // catch.
    await change(callsOf(c));
    return c.json({ success: true });
  } catch (error) {
    if (!(error instanceof Refusal)) throw error;
    return c.json({ success: false, errorCode: WORDS[error.reason][1] });
  }
}

/** Favourites, and the lists that shoppers give names. */
export function listRoutes(app: Hono<SandboxEnv>): void {
  app.get(`${WISH_LIST}/getProductCodes`, needsShopper, (c) => {
    const { world, account } = callsOf(c);
    return c.json({ productCode: codesOf(findByName(world, account, FAVOURITES)) });
  });
  app.post(`${WISH_LIST}/addProduct`, needsShopper, async (c) => {
    const { world, account } = callsOf(c);
    addEntries(favouritesOf(world, account), [codeFrom((await formOf(c)).productId)]);
    return c.json({});
  });
  app.delete(`${WISH_LIST}/removeProduct`, needsShopper, (c) => {
    const { world, account } = callsOf(c);
    const code = codeFrom(c.req.query('productId'));
    removeEntry(favouritesOf(world, account), ({ colour }) => colour === code);
    return c.json({});
  });

  app.get(LISTS, needsShopper, (c) => {
    const { newestFirst, summaryOf } = callsOf(c);
    // Pages count from 0, so page 2 holds the 21st to 30th list. A page past the end is empty,
    // while totalResults still counts all the lists.
    const currentPage = Number(c.req.query('currentPage') ?? 0);
    const lists = newestFirst();
    return c.json({
      wishList: lists.slice(currentPage * PAGE, (currentPage + 1) * PAGE).map((list) => summaryOf(list)),
      pagination: {
        currentPage,
        totalResults: lists.length,
      },
    });
  });
  app.get(`${LISTS}/names`, needsShopper, (c) => {
    const { newestFirst, summaryOf } = callsOf(c);
    const product = codeFrom(c.req.query('productCode'));
    return c.json({ wishList: newestFirst().map((list) => summaryOf(list, product)) });
  });
  app.get(`${LISTS}/productCodes`, needsShopper, (c) => {
    const { world, account } = callsOf(c);
    // The Set names a product once even when it is in several lists.
    return c.json({ productCode: [...new Set(listsOf(world, account).flatMap(codesOf))] });
  });
  app.post(LISTS, needsShopper, (c) =>
    runListChange(c, async ({ world, account }) => {
      const { name = '' } = await c.req.json<{ name?: string }>();
      createList(world, account, name);
    }),
  );
  app.post(`${LISTS}/products`, needsShopper, (c) =>
    runListChange(c, async ({ world, account }) => {
      const { productcode, listName = '', isNew } = await c.req.json();
      // The code is checked before createList, so an unknown product leaves no empty new list
      // behind.
      const code = codeFrom(productcode);
      const list = isNew ? createList(world, account, listName) : findByName(world, account, listName);
      if (!list) throw new Refusal('no such list');
      addEntries(list, [code]);
    }),
  );

  app.get(`${LISTS}/products`, needsShopper, (c) => {
    const { world, account } = callsOf(c);
    const list = findList(world, account, c.req.query('guid') ?? '');
    return c.json({ productCode: codesOf(list), shareURL: `/mylist/${list.id}` });
  });
  app.patch(LISTS, needsShopper, (c) =>
    runListChange(c, async ({ world, account }) => {
      const { guid = '', newName = '' } = await c.req.json<{ guid?: string; newName?: string }>();
      renameList(world, account, guid, newName);
    }),
  );
  app.delete(LISTS, needsShopper, (c) =>
    runListChange(c, ({ world, account }) => deleteList(world, account, c.req.query('guid') ?? '')),
  );
  app.delete(`${LISTS}/products`, needsShopper, (c) =>
    runListChange(c, ({ world, account }) => {
      const { guid = '', productcode } = c.req.query();
      const code = codeFrom(productcode);
      removeEntry(findList(world, account, guid), ({ colour }) => colour === code);
    }),
  );

  const SHARED = `${LISTS}/shared`;
  // There is no shopper check here, so this handler must not use callsOf, which takes a shopper as
  // present.
  app.get(SHARED, (c) => {
    const list = findShared(c.var.world, c.req.query('guid') ?? '');
    return c.json({ productCode: codesOf(list), wishlistName: list.name });
  });
  app.post(`${SHARED}/copy`, needsShopper, (c) =>
    runListChange(c, async ({ world, account }) => {
      const { sharedListGUID = '', listname = '' } = await c.req.json<Partial<Record<string, string>>>();
      // Looked up first, so that a failure here creates no list. The entries then go into the
      // shopper's list of that name, or into a new one if there is none.
      const shared = findShared(world, sharedListGUID);
      const list = findByName(world, account, listname) ?? createList(world, account, listname);
      addEntries(list, codesOf(shared));
    }),
  );
}
