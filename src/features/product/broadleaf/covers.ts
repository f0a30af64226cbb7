import { ConfigHelper } from '@/config/ConfigHelper';
import type { CatalogueProduct, PriceInfo } from './variants/CatalogueProduct';

/** A warranty or care plan for a product. */
export interface Cover {
  id: string;
  sku: string;
  name: string;
  /** The shop's name for this kind; empty where the app names it. */
  kindName: string;
  price: number;
  /** Price before reductions. */
  basePrice: number;
  /** Ties it to the product in the cart. */
  choiceKey: string;
  /** The variant for which it was offered, where the shop doesn't say which ones it covers. */
  offeredFor?: string;
}

export type CoverKind = 'extended' | 'care';

interface CoverOption {
  label?: string;
  type: string;
  itemChoice?: {
    choiceKey?: string;
    specificItemChoice?: { product?: Partial<CatalogueProduct> };
    priceInfo?: PriceInfo;
    /** The variants that can have it; perhaps all when missing. */
    variantIds?: string[];
  };
}

/** Words in the options' labels, which each shop writes itself. */
const WORDS: Record<CoverKind, readonly string[]> = {
  extended: ['extended', 'ممتد'],
  care: ['care', 'عناية'],
};

const optionsIn = ({ options = [] }: CatalogueProduct): CoverOption[] =>
  (options as CoverOption[]).filter(({ type, itemChoice }) => type === 'ITEM_CHOICE' && itemChoice);

const isNamed = ({ label = '' }: CoverOption, kind: CoverKind): boolean =>
  WORDS[kind].some((word) => label.toLowerCase().includes(word));

/**
 * Finds the options by their labels. A kind whose words no label has gets the first option that isn't of the other
 * kind; if no label fits at all, the first is the warranty and the second the care plan.
 */
function findCoverOptions(product: CatalogueProduct, kind: CoverKind): CoverOption[] {
  const options = optionsIn(product);
  const namedOptions = options.filter((option) => isNamed(option, kind));
  if (namedOptions.length > 0) return namedOptions;
  const otherKind = kind === 'care' ? 'extended' : 'care';
  const remainingOptions = options.filter((option) => !isNamed(option, otherKind));
  const at = kind === 'care' && remainingOptions.length === options.length ? 1 : 0;
  return remainingOptions.slice(at, at + 1);
}

/** Covers for the chosen variant, the cheapest first. */
export function coversFor(product: CatalogueProduct, kind: CoverKind, variantId?: string): Cover[] {
  return findCoverOptions(product, kind)
    .flatMap(({ label: kindName = '', itemChoice }): Cover[] => {
      const { choiceKey, specificItemChoice, priceInfo, variantIds } = itemChoice ?? {};
      const { id, sku, name = '', priceInfo: fullPriceInfo } = specificItemChoice?.product ?? {};
      const price = (priceInfo?.price ?? fullPriceInfo?.price)?.amount;
      // The cart would silently drop a cover without its key. One without a price would seem free.
      if (!id || !sku || !choiceKey || price === undefined) return [];
      if (variantId && variantIds && !variantIds.includes(variantId)) return [];
      const basePrice = fullPriceInfo?.priceTypeDetails?.basePrice?.bestPrice?.amount ?? price;
      const offeredFor = variantIds ? undefined : variantId;
      return [{ id, sku, name, kindName, price, basePrice, choiceKey, offeredFor }];
    })
    .sort((one, other) => one.price - other.price);
}

/** The cover as the cart takes it, beside its product. */
export const dependentItemOf = ({ id, sku, choiceKey }: Cover, quantity: number) => ({
  productId: id,
  sku,
  quantity,
  itemChoiceKey: choiceKey,
  itemAttributeChoices: {},
});

/** Only Voltari sells covers. */
export const hasCovers = (): boolean => ConfigHelper.isConceptVoltari();
