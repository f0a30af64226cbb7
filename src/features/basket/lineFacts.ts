import type { Option } from '@/components/form/Option';
import type { Entries } from '@/features/cart/models/Entries';
import { isVirtual } from '@/features/cart/models/entrySections';

/** Tells the lines of a basket apart. A gift may be of the same article as a line that the shopper pays for. */
export const keyOf = ({ productCode, updateable }: Entries): string =>
  updateable ? productCode : `${productCode}/gift`;

export const isSoldOut = ({ product }: Entries): boolean => product?.stock?.isOutOfStock === true;

/** Fewer are left than the shopper wants. */
export const isShort = (line: Entries): boolean =>
  !isVirtual(line) && line.totalStockWithQuantity < line.quantity;

/** Of goods that never run out. */
const MOST = 20;

/** Lists hold goods. A card that is made out to somebody is none. */
export const canBeKept = (line: Entries): boolean => !isVirtual(line);

/** As many as there are and one shopper may have, and in any case those that the line has now. */
export function quantityChoices({ quantity, totalStockWithQuantity, product }: Entries): Option[] {
  const { threshold = 0 } = product ?? {};
  const limit = Math.min(totalStockWithQuantity, threshold > 0 ? threshold : Infinity);
  const quantities = Array.from({ length: Number.isFinite(limit) ? limit : MOST }, (_, at) => at + 1);
  if (!quantities.includes(quantity)) quantities.push(quantity);
  return quantities.map((value) => ({ label: String(value), value }));
}

/** An offer that the line takes part in, or could with a few pieces more. */
export function offerOf(line: Entries): { text: string; isApplied: boolean } | undefined {
  const { promotionApplied, potentialPromotion, productPromoMsg, offerRefName } = line;
  const text = productPromoMsg || (typeof potentialPromotion === 'string' && potentialPromotion);
  if (promotionApplied) return { text: offerRefName || text || '', isApplied: true };
  return potentialPromotion && text ? { text, isApplied: false } : undefined;
}
