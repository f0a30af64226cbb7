import type { StockLevel } from './slotActions';
import { stockId } from './stockId';

interface StockItem {
  code?: string;
  stock?: object;
  variants?: StockItem[];
}

/** The items with this code; if there are none, those whose code contains it. */
function itemsOf(lists: StockItem[][], itemId: string): StockItem[] {
  const firstOfEach = (isMeant: (code: string) => boolean) =>
    lists.flatMap((list) => list.find(({ code = '' }) => isMeant(code)) ?? []);
  const same = firstOfEach((code) => stockId(code) === itemId || code === itemId);
  return same.length > 0 ? same : firstOfEach((code) => code.includes(itemId));
}

/** Writes live stock into the store's product and selected variant. */
export function mergeStock(
  product: StockItem | null,
  selectedVariant: StockItem | null,
  levels: readonly StockLevel[],
): void {
  const lists = [
    selectedVariant ? [selectedVariant] : [],
    product?.variants ?? [],
    selectedVariant?.variants ?? [],
  ];
  for (const { itemId, stockLevel } of levels) {
    for (const item of itemId ? itemsOf(lists, itemId) : []) item.stock = { ...item.stock, stockLevel };
  }
}
