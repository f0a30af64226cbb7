import { list, model, number, text } from '@/models/model';

/** Stock of a product in one store. */
class StockData extends model('StockData', {
  storeName: text(),
  displayName: text(),
  storeDistance: text(),
  stockStatus: text(),
  stockCode: text(),
  latitude: number(),
  longitude: number(),
  rmsCode: text(),
  workinghours: text(),
}) {}

export class StoreStockDetails extends model('StoreStockDetails', {
  productCode: text(),
  stockData: list(() => StockData).withSetter(),
  /** Asks for the next stores of the list. */
  indexToken: text().withSetter(),
}) {}

/** Broadleaf's answer. Some of its stores are written as in its list of stores. */
export interface StoreStockAnswer {
  storeDetails?: {
    storeName?: string;
    storeDistance?: string;
    stockStatus?: string;
    stock?: string;
    stockCode?: string;
    rmsCode?: string | number;
    locationNumber?: string;
    latitude?: number;
    longitude?: number;
    address?: { latitude?: number; longitude?: number };
    workinghours?: string;
  }[];
  indexToken?: string;
}
