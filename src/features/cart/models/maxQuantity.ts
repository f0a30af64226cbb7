/** Pieces offered when nothing limits them. */
const DEFAULT_MAX_QUANTITY = 20;

/** The number of pieces that one shopper may take: limited by stock and by the shop. A `limit` of 0 means none. */
export function maxQuantity(stock: number, limit = 0): number {
  const available = Math.min(stock, limit > 0 ? limit : Infinity);
  return Number.isFinite(available) ? available : DEFAULT_MAX_QUANTITY;
}
