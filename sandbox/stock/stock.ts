import { find } from '../catalogue/catalogue';
import { type World, worldState } from '../world';

/** Pieces sold in this world, by sku: what is bought is no longer there for anybody. */
const soldIn = worldState('sold pieces', () => new Map<string, number>());

const ownStock = (world: World, sku: string): number =>
  Math.max(0, (find(sku)?.sku.stock ?? 0) - (soldIn(world).get(sku) ?? 0));

/** What a package is made of, with the article that stands for each part. */
const partsOf = (sku: string) =>
  (find(sku)?.product.package?.parts ?? []).map(({ product, quantity }) => ({
    sku: find(product)?.sku.sku ?? '',
    quantity,
  }));

/** How many pieces there are. A package is there as often as each of its parts. */
export const stockOf = (world: World, sku: string): number =>
  Math.min(
    ownStock(world, sku),
    ...partsOf(sku).map((part) => Math.floor(ownStock(world, part.sku) / part.quantity)),
  );

/** Negative for pieces that come back. */
export function sell(world: World, sku: string, pieces: number): void {
  const sold = soldIn(world);
  for (const part of [{ sku, quantity: 1 }, ...partsOf(sku)])
    sold.set(part.sku, (sold.get(part.sku) ?? 0) + part.quantity * pieces);
}
