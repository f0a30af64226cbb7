import { readModel, writeModel } from '@/models/model';
import { ProductDetail } from '@/models/ProductDetail';
import { IPDPDataSource } from '@/utils/constants/catalogue';
import { mergeDeep } from '@/utils/mergeDeep';

export type Json = Record<string, unknown>;

export const readProduct = (json: Json): ProductDetail => readModel(ProductDetail, json);

/** Placeholders until price and stock arrive. The product can't be bought yet. */
const UNKNOWN_PRICE = { formattedValue: '', value: 0 };
const SOME_STOCK = { stockLevel: 1, isOutOfStock: false };

interface Part extends Json {
  code?: string;
  isSelected?: boolean;
  size?: string;
  variants?: Part[];
  selectedVariant?: Part;
}

/** Only these may rightly have become empty. Other empty facts are ones that an answer doesn't know. */
const OFFERS = ['badges', 'potentialPromotions', 'stockWarehouseDetails'];

const knownFacts = (part: Part): Part =>
  Object.fromEntries(
    Object.entries(part).filter(
      ([key, value]) =>
        OFFERS.includes(key) || (value !== '' && !(Array.isArray(value) && value.length === 0)),
    ),
  );

/**
 * Joins what several answers say of one article; later ones win. Variants are joined by their codes, and all stay. Stock
 * and prices aren't mixed: what the last one leaves out doesn't apply.
 */
function joinParts(parts: readonly Part[]): Part & { variants: Part[] } {
  const variants = parts.flatMap((part) => part.variants ?? []);
  const codes = new Set(variants.map(({ code }) => code));
  const { price, basePrice } = parts.findLast((part) => part.price) ?? {};
  return {
    ...mergeDeep<Part>({}, ...parts.map(knownFacts)),
    stock: parts.findLast((part) => part.stock)?.stock,
    price,
    basePrice,
    variants: [...codes].map((code) => joinParts(variants.filter((variant) => variant.code === code))),
  };
}

/** True for the colour itself and for its sizes. */
const isOfColour = ({ code, variants = [] }: Part, article: Part): boolean =>
  [code, ...variants.map((size) => size.code)].includes(article.code);

/**
 * Reads a product from one answer or several. Its `selectedVariant` is the selected colour, else the first one, with
 * all that the answers say of it. Without colours it is the product itself.
 */
export function readParts(...parts: Part[]): ProductDetail {
  const product = joinParts(parts);
  const colours = product.variants.filter(({ size, variants = [] }) => !size || variants.length > 0);
  const selected =
    parts.flatMap<Part>(({ selectedVariant }) => selectedVariant ?? []).at(-1) ??
    colours.find(({ isSelected }) => isSelected) ??
    colours[0] ??
    product;
  const colour = colours.find((one) => isOfColour(one, selected)) ?? selected;
  const partsOfColour = parts.flatMap(({ variants = [], selectedVariant, ...facts }) => [
    colours.length > 0 ? facts : { ...facts, variants },
    ...variants.filter(({ code }) => code === colour.code),
    ...(selectedVariant && isOfColour(colour, selectedVariant) ? [selectedVariant] : []),
  ]);
  const selectedVariant = { ...joinParts(partsOfColour), code: colour.code };
  // After the preview, only a clear no stops the sale.
  const purchasable = product.pdpDataSource !== IPDPDataSource.STATIC;
  return readProduct({ purchasable, ...product, selectedVariant });
}

const addPlaceholderStock = (variants: Part[] = []): Part[] =>
  variants.map((variant) => ({
    ...variant,
    stock: SOME_STOCK,
    variants: addPlaceholderStock(variant.variants),
  }));

/** A preview until price and stock arrive. */
export const placeholderOf = (staticPart: Part): ProductDetail =>
  readParts({
    ...staticPart,
    selectedVariant: undefined,
    price: UNKNOWN_PRICE,
    basePrice: undefined,
    stock: SOME_STOCK,
    variants: addPlaceholderStock(staticPart.variants),
    pdpDataSource: IPDPDataSource.STATIC,
  });

/** The product for analytics, without the key to the stock service, which the selected colour has, too. */
export const removeToken = (product: ProductDetail): ProductDetail =>
  readProduct({ ...writeModel(product), sviAccessToken: undefined, selectedVariant: undefined });
