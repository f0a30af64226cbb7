import { find, special } from '../catalogue/catalogue';
import type { CountryCode } from '../catalogue/concepts';
import { findShopper } from '../catalogue/shoppers';
import { type World, worldState } from '../world';
import type { Cart, Line } from './Cart';
import { cartSetting, takesEffect } from './cartSwitches';
import { savedCartOf } from './savedCarts';

const cartsIn = worldState('carts', () => ({
  byGuid: new Map<string, Cart>(),
  opened: 0,
  lines: 0,
  /** Shoppers who have already been given their saved basket, once in each world. */
  restoredOwners: new Set<string>(),
}));

export function newLine(world: World, line: Omit<Line, 'id'>): Line {
  const state = cartsIn(world);
  state.lines += 1;
  return { id: `L${70_000_000 + state.lines}`, ...line };
}

export function newCart(world: World, country: CountryCode, owner?: string): Cart {
  const state = cartsIn(world);
  state.opened += 1;
  const cart: Cart = {
    code: String(40_000_000 + state.opened),
    guid: crypto.randomUUID(),
    owner,
    country,
    version: 1,
    lines: [],
    vouchers: [],
    mode: 'home',
    area: '',
    tenders: [],
    removedProducts: [],
  };
  state.byGuid.set(cart.guid, cart);
  return cart;
}

export function forgetCart(world: World, { guid }: Cart): void {
  cartsIn(world).byGuid.delete(guid);
}

function forgetIfSwitched(world: World): void {
  if (cartSetting(world, 'carts') === 'always vanish' || takesEffect(world, 'carts', 'vanish now')) {
    cartsIn(world).byGuid.clear();
  }
}

/** The shopper's latest basket in that country, from any device. */
export function findOpenCart(world: World, country: CountryCode, owner: string): Cart | undefined {
  forgetIfSwitched(world);
  const { byGuid, restoredOwners } = cartsIn(world);
  const latestCart = [...byGuid.values()].find(
    (cart) => cart.owner === owner && cart.country === country && !cart.isApart && !cart.order,
  );
  if (latestCart) tidy(latestCart);
  if (latestCart || restoredOwners.has(owner)) return latestCart;
  restoredOwners.add(owner);
  const savedLines = findShopper(owner)?.country === country ? savedCartOf(owner) : [];
  if (savedLines.length === 0) return undefined;
  const cart = newCart(world, country, owner);
  cart.lines = savedLines.map(([name, quantity]) =>
    newLine(world, { sku: special[name].colours[0].skus[0].sku, quantity }),
  );
  tidy(cart);
  return cart;
}

/** Time until an ordered cart counts as ordered everywhere. */
const ORDER_LAG_MS = 10_000;

/** The cart that a service gives out without being asked for a certain one: any that was used last, if no basket has goods. */
export function findLastUsedCart(world: World, country: CountryCode, owner: string): Cart | undefined {
  const basket = findOpenCart(world, country, owner);
  if (basket?.lines.length) return basket;
  const otherCart = [...cartsIn(world).byGuid.values()].findLast(
    (cart) =>
      cart.owner === owner &&
      cart.country === country &&
      (cart.order ? Date.now() - Number(cart.orderedAt) < ORDER_LAG_MS : cart.isForGiftCards),
  );
  return otherCart ? { ...otherCart, order: undefined } : basket;
}

/** A guest gets a new one each time. */
export const openCart = (world: World, country: CountryCode, owner?: string): Cart =>
  (owner ? findOpenCart(world, country, owner) : undefined) ?? newCart(world, country, owner);

/** Opens a cart for buying a single product at once. The basket stays as it is. */
export function openCartApart(world: World, country: CountryCode, owner?: string): Cart {
  const cart = newCart(world, country, owner);
  cart.isApart = true;
  return cart;
}

/** Some shops give a member the last one again, with the cards that are in it. */
export function openGiftCardCart(world: World, country: CountryCode, owner?: string): Cart {
  const lastCart = [...cartsIn(world).byGuid.values()].find(
    (cart) => owner && cart.owner === owner && cart.country === country && cart.isForGiftCards && !cart.order,
  );
  if (lastCart) return lastCart;
  const cart = openCartApart(world, country, owner);
  cart.isForGiftCards = true;
  return cart;
}

/** Newest first. */
export const openCarts = (world: World): Cart[] =>
  [...cartsIn(world).byGuid.values()].filter(({ order }) => !order).reverse();

/** Removes articles that are no longer sold, and notes them for the shopper. */
function tidy(cart: Cart): void {
  const gone = cart.lines.filter(({ sku }) => find(sku)?.product.discontinued);
  if (gone.length === 0) return;
  cart.removedProducts = gone.flatMap(({ sku }) => find(sku)?.product.name.en ?? []);
  cart.lines = cart.lines.filter((line) => !gone.includes(line));
  cart.version += 1;
}

/**
 * Finds a shopper's own cart by code or guid, a guest's by guid only, because codes can be guessed. Includes ordered
 * carts.
 */
export function findAnyCart(world: World, keys: (string | undefined)[], owner?: string): Cart | undefined {
  forgetIfSwitched(world);
  const cart = [...cartsIn(world).byGuid.values()].find(
    ({ code, guid }) => keys.includes(guid) || (owner && keys.includes(code)),
  );
  if (!cart || cart.owner !== owner) return undefined;
  if (!cart.order) tidy(cart);
  return cart;
}

/** Finds a cart that can still be changed. */
export function findCart(world: World, keys: (string | undefined)[], owner?: string): Cart | undefined {
  const cart = findAnyCart(world, keys, owner);
  return cart?.order ? undefined : cart;
}
