import type { CartLine } from '@/features/cart/models/CartLine';
import { shortenSavingText } from '@/features/cart/models/shortenSavingText';
import { sumAmounts } from '@/utils/money';

/** A single article, or several of one offer. */
export interface OfferGroup {
  entries: CartLine[];
  /** Text of the offer and the joint price. Empty for a single article. */
  offer: string;
  total: number;
}

const fullOfferOf = ({ promotionApplied, productPromoMsg, offerRefName }: CartLine): string =>
  promotionApplied ? productPromoMsg || offerRefName : '';

/** The offer of an article, as the basket words it. */
export const offerOf = (entry: CartLine): string => shortenSavingText(fullOfferOf(entry));

/** Groups the articles of an offer at the position of its first article. Hybris identifies offers by their text only. */
export function groupByOffer(entries: readonly CartLine[]): OfferGroup[] {
  const groups = new Map<unknown, CartLine[]>();
  for (const entry of entries) {
    const offer = fullOfferOf(entry);
    const key = offer ? entry.offerRefId || offer : entry;
    groups.set(key, [...(groups.get(key) ?? []), entry]);
  }
  return [...groups.values()].map((group) => ({
    entries: group,
    offer: group.length > 1 ? offerOf(group[0]) : '',
    total: sumAmounts(group.map(({ price }) => price.price)),
  }));
}
