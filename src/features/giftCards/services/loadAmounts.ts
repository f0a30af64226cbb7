import type { GiftCardProductDetail } from '../models/GiftCardProductDetail';
import { GiftCardService } from './GiftCardService';

/** The amounts of a design. Those of the first design are mostly part of the product. */
export async function loadAmounts(
  { code, egiftCardSkinCode, denominations }: GiftCardProductDetail,
  design: string,
) {
  const isFirst = !design || design === egiftCardSkinCode;
  if (isFirst && denominations.length > 0) return denominations;
  return GiftCardService.loadDenominations(code, isFirst ? code : design);
}
