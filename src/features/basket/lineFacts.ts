import type { Option } from '@/components/form/Option';
import type { Entries } from '@/features/cart/models/Entries';
import { isVirtual } from '@/features/cart/models/entrySections';
import { mostPieces } from '@/features/cart/models/mostPieces';
import { SearchUtils } from '@/features/search/services/SearchUtils';
import { ProductType } from '@/utils/constants/catalogue';

/** Tells the lines of a basket apart. A gift may be of the same article as a line that the shopper pays for. */
export const keyOf = ({ productCode, updateable }: Entries): string =>
  updateable ? productCode : `${productCode}/gift`;

export const isSoldOut = ({ product }: Entries): boolean => product?.stock?.isOutOfStock === true;

/** A gift that has sold out goes by itself. */
export const isToTakeOut = (line: Entries): boolean => isSoldOut(line) && line.updateable;

/** Fewer are left than the shopper wants. */
export const isShort = (line: Entries): boolean =>
  !isVirtual(line) && line.totalStockWithQuantity < line.quantity;

/** One is enough for everybody. */
export const isMembership = ({ attributes }: Entries): boolean => attributes.isCrestleProduct === true;

/** Taken as it is packed: once more is another line. */
export const isPacked = ({ internalAttributes }: Entries): boolean =>
  internalAttributes.productType === ProductType.BUNDLE;

/** Sent by a store nearby, sooner than by the warehouse. */
export const isFromNearby = ({ isFulfillFromStore, product }: Entries): boolean =>
  isFulfillFromStore && !product?.conceptDelivery;

/** Lists hold goods. A card that is made out to somebody is none. */
export const canBeKept = (line: Entries): boolean => !isVirtual(line);

export const mostOf = ({ totalStockWithQuantity, product }: Entries): number =>
  mostPieces(totalStockWithQuantity, product?.threshold);

/** What can be chosen, and in any case what the line has now. */
export function quantityChoices(line: Entries): Option[] {
  const quantities = Array.from({ length: mostOf(line) }, (_, at) => at + 1);
  if (!quantities.includes(line.quantity)) quantities.push(line.quantity);
  return quantities.map((value) => ({ label: String(value), value }));
}

export interface LineOffer {
  text: string;
  isApplied: boolean;
  /** To what the line could be combined with; empty for an offer that is reached. */
  link: string;
}

/** What somebody has saved is told by the amount on the line, and whole amounts need no decimals. */
const inShort = (text: string): string =>
  (text.toLowerCase().includes('you have saved') ? text.split('-')[0] : text).replace('.00', '').trim();

/** An offer that the line takes part in, or could with a few pieces more. */
export function offerOf(line: Entries, message?: Entries['marketingMessage']): LineOffer | undefined {
  const { productPromoMsg, offerRefName, browseUrl } = line;
  // What several products have in common, the first of them knows.
  const [first] = line.entries;
  const promotionApplied = line.promotionApplied || first?.promotionApplied === true;
  const potentialPromotion = line.potentialPromotion || first?.potentialPromotion;
  // An offer that joins lines may have a next step, which the first of them tells.
  const hasNextStep = line.isBundleLeader && Boolean(potentialPromotion) && !line.bogoPromotionApplied;
  if (promotionApplied && !hasNextStep) {
    const text = offerRefName || inShort(productPromoMsg);
    return text ? { text, isApplied: true, link: '' } : undefined;
  }
  const potential = typeof potentialPromotion === 'string' ? potentialPromotion : '';
  const isMissed = Boolean(potentialPromotion || message?.displayDescription);
  const text = message?.displayDescription || productPromoMsg || potential;
  if (!isMissed || !text) return undefined;
  const name = line.multiProductPromoTitle || potential || text;
  return { text, isApplied: false, link: message?.link || browseUrl || SearchUtils.searchPromotionUrl(name) };
}
