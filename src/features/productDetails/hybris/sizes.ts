import type { SizeChoice } from '@/components/product/SizeChips';
import { ConfigHelper } from '@/config/ConfigHelper';
import type { ProductDetail } from '@/models/ProductDetail';
import { piecesLeft } from '@/models/StockModel';

/** The back end's type for the same article in other sizes. */
const PLUS_SIZE = 'PLUS_SIZE';
const GROUPED = 'VARIANTS';

const relationOf = ({ extendedProductsReferences }: ProductDetail): string =>
  extendedProductsReferences[0]?.referenceType ?? '';

const hasPlusSizes = (product: ProductDetail): boolean =>
  ConfigHelper.isExtendedSizesEnabled() && relationOf(product) === PLUS_SIZE;

/** True when the regular sizes are another product. */
export const isPlusSize = (product: ProductDetail): boolean =>
  ConfigHelper.isExtendedSizesEnabled() &&
  product.extendedProductCode !== '' &&
  ![PLUS_SIZE, GROUPED].includes(relationOf(product));

/** True when each size is a separate product. */
export const areSizesProducts = (product: ProductDetail): boolean =>
  ConfigHelper.isGroupingSizeAndColorVariantsEnabled() && relationOf(product) === GROUPED;

const isNumber = (size = ''): boolean => size.trim() !== '' && !Number.isNaN(Number(size));

const hasLetterSizes = ({ variants }: ProductDetail): boolean =>
  !isNumber((variants[0]?.variants?.[0] ?? variants[0])?.size);

/** The sizes of a colour, followed by those that another product has. */
export function withFurtherSizes(ownSizes: readonly SizeChoice[], product?: ProductDetail): SizeChoice[] {
  if (!product || !hasPlusSizes(product)) return [...ownSizes];
  const furtherSizes = hasLetterSizes(product)
    ? ConfigHelper.getExtendedAlphaSizes()
    : ConfigHelper.getExtendedNumericSizes();
  const missingSizes = furtherSizes.filter((label) => !ownSizes.some((size) => size.label === label));
  return [
    ...ownSizes,
    ...missingSizes.map((label) => ({
      code: `extended${label}`,
      label,
      isSoldOut: false,
      isElsewhere: true,
    })),
  ];
}

export const sizeChoices = (product: ProductDetail, variant: ProductDetail): SizeChoice[] =>
  withFurtherSizes(
    variant.variants
      .filter(({ size }) => size)
      .map((size) => ({ code: size.code, label: size.size, isSoldOut: piecesLeft(size.stock) === 0 })),
    product,
  );

/** True when the colour has sizes, but not the wanted one. */
export const lacksSize = ({ variants, selectedSize }: ProductDetail, wantedSize: string): boolean =>
  wantedSize !== '' &&
  !selectedSize &&
  variants.some(({ size }) => size) &&
  !variants.some(({ size }) => size === wantedSize);

/** Tells whether colours or sizes are marked when they have fast delivery. */
export function choiceWithFastMarks(
  product: ProductDetail,
  variant: ProductDetail,
): 'colour' | 'size' | undefined {
  if (product.isLargeItem) return undefined;
  const colours = product.variants.length;
  const sizes = variant.variants.length;
  if (colours > 1 && sizes === 0) return 'colour';
  return sizes > 1 || (colours > 1 && sizes === 1) ? 'size' : undefined;
}
