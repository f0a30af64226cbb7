import { ConfigHelper } from '@/config/ConfigHelper';
import { readModels } from '@/models/model';
import { ConceptUtils } from '@/utils/ConceptUtils';
import { flagOf } from '@/utils/flagOf';
import { roundAmount } from '@/utils/money';
import { CartLine } from '../models/CartLine';
import type { CartItem, Money } from './BroadleafCart';
import { describeProblem } from './describeRefusal';
import { hasLargeItem, isCashFee } from './itemDelivery';

const NOTHING: Money = { amount: 0, currency: '' };

export const priceJson = ({ amount, currency }: Money = NOTHING) => ({
  currencyIso: currency,
  formattedValue: `${currency} ${amount}`,
  value: amount,
});

/** The chosen text of an attribute, or its code. Its name may begin with a capital or not. */
function readChoice(
  { attributeChoices = {} }: CartItem,
  name: string,
  part: 'label' | 'value' = 'label',
): string {
  const choice = attributeChoices[name] ?? attributeChoices[name.toLowerCase()];
  return (typeof choice === 'object' ? choice[part] : choice) ?? '';
}

/** The automatic offer that joins the line with others. Credit for a later order joins nothing. */
const findBundleOffer = ({ itemAdjustments = [] }: CartItem) =>
  itemAdjustments.find(
    ({ codeUsed, offerRef }) => !codeUsed && !flagOf(offerRef?.attributes?.item_future_credit),
  )?.offerRef;

interface PriceInfo {
  priceTypeDetails?: { basePrice?: { bestPrice?: { amount?: number } } };
}

/** The price of one piece before reductions. Some lines name only their sum, others only the details of their price. */
function getUnitBasePrice({ attributes = {}, quantity, unitPrice = NOTHING }: CartItem): Money {
  const { priceTypeDetails } = (attributes.priceInfo ?? {}) as PriceInfo;
  const sum = Number(attributes.totalBasePrice ?? 0);
  const amount = sum ? sum / (quantity || 1) : (priceTypeDetails?.basePrice?.bestPrice?.amount ?? 0);
  return { ...unitPrice, amount: roundAmount(amount) };
}

/** Pieces in stock, as far as they are counted. In place of their number, a text may say whether there are any. */
function readStock({ internalAttributes: { inventoryCheckStrategy, stock } = {} }: CartItem): number {
  if (inventoryCheckStrategy === 'NEVER') return Infinity;
  const pieces = Number.parseFloat(String(stock));
  if (!Number.isNaN(pieces)) return pieces;
  return /out/i.test(String(stock)) ? 0 : Infinity;
}

/** An item of the cart service as the JSON of a line. */
function toLineJson(item: CartItem, entryNumber: number) {
  const { id, sku, productId, name, quantity, unitPrice, imageAsset, itemAdjustments = [] } = item;
  const { total = unitPrice && { ...unitPrice, amount: roundAmount(unitPrice.amount * quantity) } } = item;
  const { attributes = {}, internalAttributes = {}, dependentCartItems = [], potentialPromotion } = item;
  const offer = findBundleOffer(item);
  const stock = readStock(item);
  const concept = String(internalAttributes.concept ?? ConfigHelper.getConceptName());
  return {
    cartItemID: id,
    entryNumber,
    sku,
    productId,
    name,
    quantity,
    imageAsset: imageAsset ?? {},
    itemAdjustments,
    attributes,
    internalAttributes,
    potentialPromotion: potentialPromotion ?? '',
    problem: describeProblem(item.globalConfigErrors),
    isFulfillFromStore: internalAttributes.isFFSEnabled,
    updateable: !flagOf(internalAttributes.IS_FREE_GIFT_ITEM),
    color: readChoice(item, 'Color') || readChoice(item, 'Theme'),
    size: readChoice(item, 'Size') || readChoice(item, 'Amount') || readChoice(item, 'Capacity'),
    isCapacity: readChoice(item, 'Capacity') !== '',
    memory: readChoice(item, 'Memory'),
    fullName: readChoice(item, 'Full_Name'),
    email: readChoice(item, 'Email'),
    note: readChoice(item, 'Note'),
    basePrice: priceJson(unitPrice),
    totalPrice: total && priceJson(total),
    promotionApplied: offer !== undefined,
    offerRefId: offer?.id ?? '',
    offerRefName: offer?.name ?? '',
    product: {
      code: sku,
      sku,
      id: productId,
      baseProduct: productId,
      colorVariantCode: readChoice(item, 'Color', 'value') || readChoice(item, 'Theme', 'value') || productId,
      name,
      brand: { name: readChoice(item, 'Brand') || attributes.brandName },
      categories: [attributes.categoryNames ?? []].flat().map((shelf) => ({ code: shelf, name: shelf })),
      badges: item.productTags?.map((title) => ({ title })),
      images: imageAsset?.contentUrl ? [{ url: imageAsset.contentUrl }] : [],
      price: priceJson(unitPrice),
      basePrice: priceJson(getUnitBasePrice(item)),
      concept: { code: concept, name: ConceptUtils.getConceptName(concept) },
      vendor: {
        type: internalAttributes.vendorType,
        // Orders have it among the attributes.
        code: item.vendorRef ?? internalAttributes.vendorCode,
      },
      stock: { stockLevel: stock, isOutOfStock: stock <= 0 },
      threshold: Number(attributes.maximumThreshold ?? 0),
      conceptDelivery: hasLargeItem(item),
      isProductNonReturnable: attributes.isProductNonReturnable,
      isInternationalShippable: internalAttributes.isInternationalShippable,
      dependentCartItems,
    },
  };
}

/**
 * Puts lines of one offer together, and marks the first of each. Numbered offers come first in their order, then all
 * others as they first appear. The services sort them the same way.
 */
function sortAndMarkBundles<Line extends { offerRefId: string }>(lines: readonly Line[]) {
  // An object lists its keys in just that order.
  const groups: Record<string, Line[]> = Object.create(null);
  for (const line of lines) {
    groups[line.offerRefId] ??= [];
    groups[line.offerRefId].push(line);
  }
  return Object.values(groups).flatMap((group) =>
    group.map((line, index) => ({ ...line, isBundleLeader: line.offerRefId !== '' && index === 0 })),
  );
}

/** Lines of the cart, grouped by offer, without the fee for paying in cash. */
export function toCartLines(items: readonly CartItem[] | undefined): CartLine[] {
  const lines = (items ?? []).filter((item) => !isCashFee(item)).map(toLineJson);
  return readModels(CartLine, sortAndMarkBundles(lines));
}
