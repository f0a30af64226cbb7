/*
 * Answers which stores have an article. There is one stock count for the whole world, and stateIn
 * derives a level for each store from that count and the store's code. storeStock filters the
 * stores, sorts them by distance if a place is given, and returns one page with a token for the
 * next.
 */
import { type Found, hybrisCode } from '../catalogue/catalogue';
import { isCalled, type Store } from '../catalogue/places';
import type { Language, Text } from '../catalogue/types';
import type { World } from '../world';
import { stockOf } from './stock';

/** Filters for the stores. */
export interface StoreQuestion {
  isoCode?: string;
  rmsCode?: string;
  latitude?: string;
  longitude?: string;
  indexToken?: string;
}

const PAGE = 5;
const KILOMETRES = { en: 'km', ar: 'كم' };

const STATES: Record<'in_stock' | 'limited_stock' | 'not_in_stock', Text> = {
  in_stock: { en: 'In stock', ar: 'متوفر' },
  limited_stock: { en: 'Only a few left', ar: 'بقيت قطع قليلة' },
  not_in_stock: { en: 'Not in this store', ar: 'غير متوفر في هذا المتجر' },
};

/** Stock level of a store. */
function stateIn(store: Store, pieces: number): keyof typeof STATES {
  // With 4 pieces, store 10 gives 14 % 7 = 0 and has none, store 11 gives 1 and has a few, and
  // store 13 gives 3 and has plenty. With 0 pieces no store has any.
  const share = pieces === 0 ? 0 : (Number(store.storeCode) + pieces) % 7;
  return share === 0 ? 'not_in_stock' : share < 3 ? 'limited_stock' : 'in_stock';
}

/** Pieces of an article if its number was given, else of all sizes of the colour. */
function piecesOf(world: World, { product, colour, sku }: Found, code: string): number {
  const isArticle = [sku.sku, sku.barcode, hybrisCode(product, sku.sku)].includes(code);
  return (isArticle ? [sku] : colour.skus).reduce((sum, one) => sum + stockOf(world, one.sku), 0);
}

/**
 * An estimate in kilometres on a flat map: a degree of latitude counts as 111, and one of
 * longitude as 0.9 of that, about 100.
 */
const far = (store: Store, latitude: number, longitude: number): number =>
  Math.hypot(store.latitude - latitude, (store.longitude - longitude) * 0.9) * 111;

/** Stock of an article by store, in pages; the nearest first when a place is given. */
export function storeStock(
  world: World,
  article: Found,
  code: string,
  stores: Store[],
  { isoCode, rmsCode, latitude, longitude, indexToken }: StoreQuestion,
  language: Language,
) {
  const pieces = piecesOf(world, article, code);
  const isNear = Boolean(latitude && longitude);
  // Without a place all distances are 0, and the stable sort keeps the stores in the order given.
  const distance = (store: Store) => (isNear ? far(store, Number(latitude), Number(longitude)) : 0);
  // filter makes a new array, so sort doesn't reorder the caller's list.
  const matchingStores = stores
    .filter((store) => !isoCode || store.region === isoCode)
    .filter((store) => !rmsCode || isCalled(store, rmsCode))
    .sort((one, other) => distance(one) - distance(other));
  // An empty or unreadable token starts at the first store. For 12 matching stores the tokens
  // returned are 5, 10 and then an empty one, which ends the paging.
  const start = Number(indexToken) || 0;
  return {
    stores: matchingStores.slice(start, start + PAGE).map((store) => {
      const stockCode = stateIn(store, pieces);
      return {
        store,
        stockCode,
        status: STATES[stockCode][language],
        distance: isNear ? `${distance(store).toFixed(1)} ${KILOMETRES[language]}` : '',
      };
    }),
    indexToken: start + PAGE < matchingStores.length ? String(start + PAGE) : '',
  };
}
