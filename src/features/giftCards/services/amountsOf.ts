import type { GiftCardProductDetail } from '../models/GiftCardProductDetail';
import { GiftCardService } from './GiftCardService';

/** The amounts that a design comes in. Those of the first mostly come with the card. */
export async function amountsOf(
  { code, egiftCardSkinCode, denominations }: GiftCardProductDetail,
  design: string,
) {
  const isFirst = design === egiftCardSkinCode;
  if (isFirst && denominations.length > 0) return denominations;
  return (await GiftCardService.fetchDenomination(isFirst ? code : design)).denominations;
}
