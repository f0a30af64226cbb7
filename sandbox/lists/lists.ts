import { find } from '../catalogue/catalogue';
import type { ConceptCode } from '../catalogue/concepts';
import { madeProducts } from '../catalogue/madeProducts';
import { hash } from '../catalogue/random';
import { someProducts } from '../catalogue/selections';
import type { Product } from '../catalogue/types';
import { type Account, accountsOf } from '../people/accounts';
import { Refusal } from '../Refusal';
import { type World, worldState } from '../world';

/** Owner of the lists. Every shop has its own. */
export type ListOwner = Account & { shop?: ConceptCode };

/** The favourites, which every heart adds to. They can't be renamed or deleted. */
export const FAVOURITES = 'My Favourites';

const MOST_LISTS = 25;
const MOST_ENTRIES = 500;

export interface ListEntry {
  id: string;
  /** The colour that was shown. */
  colour: string;
  sku: string;
  /** The id that the app gave, where it gave one. */
  variantId?: string;
}

export interface SavedList {
  id: string;
  name: string;
  changedAt: number;
  /** Newest first. */
  entries: ListEntry[];
}

const DAY = 86_400_000;

const entryOf = ({ colours: [colour] }: Product, list: string): ListEntry => ({
  id: `${list}-${colour.id}`,
  colour: colour.id,
  sku: colour.skus[0]?.sku ?? colour.id,
});

/** Key of a shared list. It opens the list, so it must be hard to guess. */
const keyFor = (seed: string): string => hash(seed).toString(36) + hash(`${seed}/list`).toString(36);

function firstLists({ id, favourites, lists, shop }: ListOwner): SavedList[] {
  const owner = shop && shop !== 'zento' ? `${id}/${shop}` : id;
  const make = (name: string, size: number, at: number): SavedList => {
    const list = keyFor(`${owner}/${name}`);
    const products = size >= MOST_ENTRIES ? madeProducts().slice(0, size) : someProducts(list, size, shop);
    const entries = products.map((product) => entryOf(product, list));
    return { id: list, name, changedAt: Date.now() - (at + 1) * DAY, entries };
  };
  return [
    ...(favourites > 0 ? [make(FAVOURITES, favourites, 0)] : []),
    ...lists.map(({ name, size }, at) => make(name, size, at + 1)),
  ];
}

const listsIn = worldState('lists', () => new Map<string, SavedList[]>());

/** A shopper's lists. The favourites exist once they have a product, or somebody has created them. */
export function listsOf(world: World, account: ListOwner): SavedList[] {
  const allLists = listsIn(world);
  const key = `${account.id}/${account.shop ?? 'zento'}`;
  if (!allLists.has(key)) allLists.set(key, firstLists(account));
  return allLists.get(key)!;
}

export const findList = (world: World, account: ListOwner, id: string): SavedList => {
  const list = listsOf(world, account).find((one) => one.id === id);
  if (!list) throw new Refusal('no such list');
  return list;
};

const keyOf = (name: string): string => name.trim().toLowerCase();

export const findByName = (world: World, account: ListOwner, name: string): SavedList | undefined =>
  listsOf(world, account).find((list) => keyOf(list.name) === keyOf(name));

/** Finds a list by the key in its shared address. */
export function lookUpShared(world: World, id: string): SavedList | undefined {
  for (const account of accountsOf(world)) listsOf(world, account);
  return [...listsIn(world).values()].flat().find((one) => one.id === id);
}

export function findShared(world: World, id: string): SavedList {
  const list = lookUpShared(world, id);
  if (!list) throw new Refusal('no such list');
  return list;
}

export function createList(world: World, account: ListOwner, name: string): SavedList {
  const lists = listsOf(world, account);
  if (!keyOf(name) || findByName(world, account, name)) throw new Refusal('list name taken');
  const isFavourites = keyOf(name) === keyOf(FAVOURITES);
  const ownLists = lists.filter((list) => list.name !== FAVOURITES);
  if (!isFavourites && ownLists.length >= MOST_LISTS) throw new Refusal('too many lists');
  const list = { id: crypto.randomUUID(), name: name.trim(), changedAt: Date.now(), entries: [] };
  lists.unshift(list);
  return list;
}

export const favouritesOf = (world: World, account: ListOwner): SavedList =>
  findByName(world, account, FAVOURITES) ?? createList(world, account, FAVOURITES);

/** Adds products. Without variant ids (Hybris) a list holds each colour once; with them (Broadleaf) every item is added. */
export function addEntries(list: SavedList, codes: string[], variantIds: (string | undefined)[] = []): void {
  const entries = codes.map((code, at) => {
    const article = find(code);
    if (!article) throw new Refusal('unknown product');
    const { colour, sku } = article;
    const variantId = variantIds[at];
    const id = variantId ? crypto.randomUUID() : `${list.id}-${colour.id}`;
    return { id, colour: colour.id, sku: sku.sku, variantId };
  });
  const newEntries = entries.filter(({ id }) => !list.entries.some((entry) => entry.id === id));
  if (list.entries.length + newEntries.length > MOST_ENTRIES) throw new Refusal('list full');
  list.entries.unshift(...newEntries);
  list.changedAt = Date.now();
}

export function removeEntry(list: SavedList, isWanted: (entry: ListEntry) => boolean): void {
  const at = list.entries.findIndex(isWanted);
  if (at < 0) throw new Refusal('not in the list');
  list.entries.splice(at, 1);
  list.changedAt = Date.now();
}

export function renameList(world: World, account: ListOwner, id: string, name: string): SavedList {
  const list = findList(world, account, id);
  const other = findByName(world, account, name);
  if (list.name === FAVOURITES || !keyOf(name) || (other && other !== list))
    throw new Refusal('list name taken');
  list.name = name.trim();
  list.changedAt = Date.now();
  return list;
}

export function deleteList(world: World, account: ListOwner, id: string): void {
  const list = findList(world, account, id);
  if (list.name === FAVOURITES) throw new Refusal('no such list');
  const lists = listsOf(world, account);
  lists.splice(lists.indexOf(list), 1);
}
