/** Offered of goods that never run out. */
const PLENTY = 20;

/** How many pieces one shopper may take: as many as there are, and as the shop allows. A limit of 0 is none. */
export function mostPieces(stock: number, limit = 0): number {
  const most = Math.min(stock, limit > 0 ? limit : Infinity);
  return Number.isFinite(most) ? most : PLENTY;
}
