import type { Option } from '@/components/form/Option';
import type { CartLine } from '@/features/cart/models/CartLine';
import { isVirtual } from '@/features/cart/models/entrySections';
import { maxQuantity } from '@/features/cart/models/maxQuantity';
import { shortenSavingText } from '@/features/cart/models/shortenSavingText';
import { searchPromotionUrl } from '@/features/search/services/searchPromotionUrl';
import { ProductType } from '@/utils/constants/catalogue';

/**
 * Tells the lines of a basket apart. Several may be of one article: gifts, and pieces that a store and the warehouse
 * send.
 */
export const keyOf = ({ productCode, updateable, entryNumber, isFulfillFromStore }: CartLine): string =>
  `${productCode}/${updateable ? isFulfillFromStore : entryNumber}`;

/** The line's article, and those that come with it: without a part or a gift, it can't be ordered. */
export const listArticleIds = (line: CartLine): string[] => [
  line.articleId,
  ...((line.product?.dependentCartItems ?? []) as { sku: string }[]).map(({ sku }) => sku),
];

export const isSoldOut = ({ product }: CartLine): boolean => product?.stock?.isOutOfStock === true;

/** Sold-out lines stop the checkout. Gifts don't: the back end removes them itself. */
export const mustBeRemoved = (line: CartLine): boolean => isSoldOut(line) && line.updateable;

/** The stock is known, and lower than the line's quantity. */
export const exceedsStock = (line: CartLine): boolean =>
  !isVirtual(line) && line.product?.stock !== undefined && line.totalStock < line.quantity;

export const isBundle = ({ internalAttributes }: CartLine): boolean =>
  internalAttributes.productType === ProductType.BUNDLE;

/** Gift cards can't be saved: they are written for one receiver. Favourites only list what is still sold. */
export const canSaveForLater = (line: CartLine): boolean => !isVirtual(line) && !line.isWithdrawn;

export const maxQuantityOf = ({ totalStock, product }: CartLine): number =>
  maxQuantity(totalStock, product?.threshold);

/** Large stocks would make a list that takes seconds to open. */
const MOST_CHOICES = 100;

/** The choices of the quantity list. The present quantity is always among them. */
export function quantityChoices(line: CartLine): Option[] {
  const length = Math.min(maxQuantityOf(line), MOST_CHOICES);
  const quantities = Array.from({ length }, (_, at) => at + 1);
  if (!quantities.includes(line.quantity)) quantities.push(line.quantity);
  return quantities.map((value) => ({ label: String(value), value }));
}

export interface LineOffer {
  text: string;
  isApplied: boolean;
  /** Leads to products that complete the offer. Empty once the line has it. */
  link: string;
}

/** An offer that the line has, or could have with a few more pieces. */
export function offerOf(line: CartLine, message?: CartLine['marketingMessage']): LineOffer | undefined {
  const { productPromoMsg, offerRefName, browseUrl } = line;
  // The first product of a joined line carries the offer.
  const [firstEntry] = line.entries;
  const promotionApplied = line.promotionApplied || firstEntry?.promotionApplied === true;
  const potentialPromotion = line.potentialPromotion || firstEntry?.potentialPromotion;
  // The first of several joined lines may name the offer's next step.
  const hasNextStep = line.isBundleLeader && Boolean(potentialPromotion);
  if (promotionApplied && !hasNextStep) {
    const text = offerRefName || shortenSavingText(productPromoMsg);
    return text ? { text, isApplied: true, link: '' } : undefined;
  }
  const potential = typeof potentialPromotion === 'string' ? potentialPromotion : '';
  const isMissed = Boolean(potentialPromotion || message?.displayDescription);
  const text = message?.displayDescription || productPromoMsg || potential;
  if (!isMissed || !text) return undefined;
  const name = line.multiProductPromoTitle || potential || text;
  return { text, isApplied: false, link: message?.link || browseUrl || searchPromotionUrl(name) };
}
