import { numberInCode } from '@/utils/productCodes';
import type { StockLevel } from './liveStock';

interface StockItem {
  code?: string;
  stock?: object;
  variants?: StockItem[];
}

/** The items with this code; if there are none, those whose code contains it. */
function itemsOf(lists: StockItem[][], itemId: string): StockItem[] {
  const firstOfEach = (isMeant: (code: string) => boolean) =>
    lists.flatMap((list) => list.find(({ code = '' }) => isMeant(code)) ?? []);
  const same = firstOfEach((code) => numberInCode(code) === itemId);
  return same.length > 0 ? same : firstOfEach((code) => code.includes(itemId));
}

/** Writes live stock into a product and its shown colour. */
export function mergeStock(product: StockItem, colour: StockItem, levels: readonly StockLevel[]): void {
  const lists = [[colour], product.variants ?? [], colour.variants ?? []];
  for (const { itemId, stockLevel } of levels) {
    for (const item of itemId ? itemsOf(lists, itemId) : []) item.stock = { ...item.stock, stockLevel };
  }
}
