import { GeoPoint } from '@/models/GeoPoint';
import { list, model, number, one, text } from '@/models/model';

/** Stock of a product in one store. Some answers use the field names of the store list. */
class StockData extends model('StockData', {
  storeName: text(),
  storeDistance: text(),
  stockStatus: text().or('stock'),
  stockCode: text(),
  latitude: number().orNothing(),
  longitude: number().orNothing(),
  address: one(() => GeoPoint).orNothing(),
  rmsCode: text().or('locationNumber'),
  workinghours: text(),
}) {}

export class StoreStockDetails extends model('StoreStockDetails', {
  stockData: list(() => StockData).or('storeDetails'),
  /** Asks for the next stores of the list. */
  indexToken: text(),
}) {}
