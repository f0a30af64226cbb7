import { find } from '../catalogue/catalogue';
import type { Product } from '../catalogue/types';
import type { World } from '../world';
import { ordersOf } from './orders';
import { keptPieces } from './worth';

/** Products that a shopper has bought and kept, the latest first. */
export function boughtProducts(world: World, email: string): Product[] {
  const products = ordersOf(world, email).flatMap((order) =>
    order.lines
      .filter(({ entry }) => keptPieces(order, entry) > 0)
      .flatMap(({ sku }) => find(sku)?.product ?? []),
  );
  return [...new Set(products)];
}
