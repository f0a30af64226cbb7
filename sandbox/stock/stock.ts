import { find } from '../catalogue/catalogue';
import { type World, worldState } from '../world';

/** Pieces sold in this world, by sku: what is bought is no longer there for anybody. */
const soldIn = worldState('sold pieces', () => new Map<string, number>());

export const stockOf = (world: World, sku: string): number =>
  Math.max(0, (find(sku)?.sku.stock ?? 0) - (soldIn(world).get(sku) ?? 0));

/** Negative for pieces that come back. */
export function sell(world: World, sku: string, pieces: number): void {
  soldIn(world).set(sku, (soldIn(world).get(sku) ?? 0) + pieces);
}
