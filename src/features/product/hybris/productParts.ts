import { copyWith } from '@/models/model';
import { ObjectMapper } from '@/models/ObjectMapper';
import { ProductDetail } from '@/models/ProductDetail';
import { IPDPDataSource } from '@/utils/constants/catalogue';
import { mergeDeep } from '@/utils/mergeDeep';

export type Json = Record<string, unknown>;

export const readProduct = (json: Json): ProductDetail => ObjectMapper.deserialize(ProductDetail, json);

/** Placeholders until price and stock arrive. The product can't be bought yet. */
const UNKNOWN_PRICE = { formattedValue: '', value: 0 };
const SOME_STOCK = { stockLevel: 1, isOutOfStock: false };

interface VariantJson extends Json {
  code?: string;
  isSelected?: boolean;
  size?: string;
  variants?: VariantJson[];
}

const addPlaceholderStock = (variants: VariantJson[] = []): VariantJson[] =>
  variants.map((variant) => ({
    ...variant,
    stock: SOME_STOCK,
    variants: addPlaceholderStock(variant.variants),
  }));

/** A preview until price and stock arrive. */
export const placeholderOf = (staticPart: Json): ProductDetail =>
  readProduct({
    ...staticPart,
    selectedVariant: undefined,
    price: UNKNOWN_PRICE,
    basePrice: undefined,
    stock: SOME_STOCK,
    variants: addPlaceholderStock(staticPart.variants as VariantJson[] | undefined),
    pdpDataSource: IPDPDataSource.STATIC,
  });

/** The selected colour, else the first one, as a product of its own. Without colours it is the product itself. */
function selectedOrFirstColour(product: ProductDetail): ProductDetail {
  const json = ObjectMapper.serialize(product);
  const variants = (json.variants ?? []) as VariantJson[];
  const colours = variants.filter(({ size, variants: sizes = [] }) => !size || sizes.length > 0);
  const selectedColour = colours.find(({ isSelected }) => isSelected) ?? colours[0];
  return selectedColour ? readProduct({ ...json, ...selectedColour }) : product;
}

/** The first colour that is shown. It gets the product's offers when it has none itself. */
export function openingVariant(product: ProductDetail): ProductDetail {
  const { potentialPromotions, promotionTimer, loyaltyPoints } = product;
  const colour = product.selectedVariant ?? selectedOrFirstColour(product);
  return colour.potentialPromotions.length === 0
    ? copyWith(colour, { potentialPromotions, promotionTimer, loyaltyPoints })
    : colour;
}

/** Fills the dynamic part's variants, which have little more than stock, from the static part. */
const fillVariants = (variants: VariantJson[] = [], staticVariants: VariantJson[] = []): VariantJson[] =>
  variants.map((variant) => {
    const staticVariant = staticVariants.find(({ code }) => code === variant.code);
    return {
      ...staticVariant,
      ...variant,
      variants: fillVariants(variant.variants, staticVariant?.variants),
    };
  });

/** Joins both parts. The dynamic part, loaded for this shopper, wins where both have a field. */
export function mergeParts(staticPart: VariantJson, dynamicPart: Json): ProductDetail {
  const mergedJson = mergeDeep(staticPart, dynamicPart);
  return readProduct({ ...mergedJson, variants: fillVariants(mergedJson.variants, staticPart.variants) });
}

/** The product for analytics, without the key to the stock service. */
export const removeToken = (product: ProductDetail): ProductDetail =>
  readProduct({ ...ObjectMapper.serialize(product), sviAccessToken: undefined });
