/** Pieces offered when nothing limits them. */
const PLENTY = 20;

/** The number of pieces that one shopper may take: limited by stock and by the shop. 0 means no limit. */
export function mostPieces(stock: number, limit = 0): number {
  const most = Math.min(stock, limit > 0 ? limit : Infinity);
  return Number.isFinite(most) ? most : PLENTY;
}
