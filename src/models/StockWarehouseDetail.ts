import { model, number, text } from './model';

/** The stock of one warehouse. */
export class StockWarehouseDetail extends model('StockWarehouseDetail', { key: text(), value: number(-1) }) {}
