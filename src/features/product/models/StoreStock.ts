import { list, model, number, text } from '@/models/model';

/** Stock of an article in one store. Some answers use the field names of the store list. */
export class StoreStock extends model('StoreStock', {
  /** Names the store in requests. */
  code: text().key('rmsCode').or('locationNumber'),
  name: text().key('storeName'),
  distance: text().key('storeDistance'),
  status: text().key('stockStatus').or('stock'),
  statusCode: text().key('stockCode'),
  hours: text().key('workinghours'),
  latitude: number().orNothing(),
  longitude: number().orNothing(),
}) {
  /** The position may come in the store's address. */
  static readonly unify = ({ address, ...store }: Record<string, unknown>) => ({
    ...(address as object | undefined),
    ...store,
  });
}

export class StorePage extends model('StorePage', {
  stores: list(() => StoreStock)
    .key('stockData')
    .or('storeDetails'),
  /** Asks for the stores that follow; empty after the last. */
  indexToken: text(),
}) {}

/** Chooses among the stores that have an article. Missing filters don't narrow the answer. */
export interface StoreFilters {
  isoCode?: string;
  latitude?: number;
  longitude?: number;
  /** Asks about one store. */
  rmsCode?: string;
  indexToken?: string;
}
