import { find } from '../catalogue/catalogue';
import { type World, worldState } from '../world';

/** Sold pieces in this world, by sku. */
const soldIn = worldState('sold pieces', () => new Map<string, number>());

const ownStock = (world: World, sku: string): number =>
  Math.max(0, (find(sku)?.sku.stock ?? 0) - (soldIn(world).get(sku) ?? 0));

/** Parts of a package, each with its article. */
const partsOf = (sku: string) =>
  (find(sku)?.product.package?.parts ?? []).map(({ product, quantity }) => ({
    sku: find(product)?.sku.sku ?? '',
    quantity,
  }));

/** Number of pieces. A package is in stock as often as all of its parts. */
export const stockOf = (world: World, sku: string): number =>
  Math.min(
    ownStock(world, sku),
    ...partsOf(sku).map((part) => Math.floor(ownStock(world, part.sku) / part.quantity)),
  );

/** Pieces of a large item by warehouse. */
export function warehousesOf(world: World, sku: string): Record<string, number> {
  const sold = soldIn(world);
  const entries = Object.entries(find(sku)?.sku.warehouses ?? {});
  return Object.fromEntries(
    entries.map(([place, pieces]) => [place, Math.max(0, pieces - (sold.get(`${sku}@${place}`) ?? 0))]),
  );
}

/** Tells whether the stock has changed since this morning. */
export function hasMoved(world: World, sku: string): boolean {
  const sold = soldIn(world);
  return sold.size > 0 && [sku, ...partsOf(sku).map((part) => part.sku)].some((one) => sold.has(one));
}

/** Negative for pieces that come back. */
export function sell(world: World, sku: string, pieces: number, warehouse?: string): void {
  const sold = soldIn(world);
  const take = (key: string, many: number) => sold.set(key, (sold.get(key) ?? 0) + many);
  take(sku, pieces);
  if (warehouse) take(`${sku}@${warehouse}`, pieces);
  for (const part of partsOf(sku)) take(part.sku, part.quantity * pieces);
}
