/*
 * Builds a plain object from one search hit: the serialized hit, with the colours under
 * `productDetails` and the sizes under `selectedVariant`. The hit's single `inStock` flag serves
 * the product and its colours alike, while a size brings its own flag.
 */
import { ObjectMapper } from '@/models/ObjectMapper';
import type { ColourSibling, SearchProduct, SizeEntry } from '@/models/SearchProduct';

/** How a product's variants are told apart. */
const ProductVariants = { SIZE: 'SIZE', COLOR: 'COLOR' } as const;

/**
 * The level is only a yes or no as a number: true gives 1 and false gives 0, not a count of
 * pieces.
 */
const stockOf = (isThere: boolean) => ({
  stockLevel: Number(isThere),
  isOutOfStock: !isThere,
  stockLevelStatus: isThere ? 'inStock' : 'outOfStock',
});

/**
 * The first size is preselected even when it is out of stock.
 */
const sizesOf = (sizes: readonly SizeEntry[]) =>
  sizes.map(({ size, code, isInstock }, at) => ({
    size,
    code,
    isSelected: at === 0,
    hasSwatches: false,
    stock: stockOf(isInstock),
  }));

const colourOf = ({ color, code, thumbnail }: ColourSibling, stock: object) => ({
  color,
  code,
  colorImageUrl: thumbnail,
  isSelected: false,
  stock,
});

/** A search hit as a piece of a complete look: with the colours and sizes that its sheet offers. */
export function lookPiece(hit: SearchProduct): Record<string, unknown> {
  const stock = stockOf(Boolean(hit.inStock));
  const sizes = sizesOf(hit.size);
  const own = { ...colourOf({ color: hit.color, code: hit.id, thumbnail: hit.thumbnailImage }, stock) };
  // The hit itself comes first and selected, and only it carries sizes. Two siblings thus give
  // three colours, but no siblings give an empty list, without the hit's own colour.
  const colours =
    hit.siblings.length > 0
      ? [
          { ...own, isSelected: true, variants: sizes },
          ...hit.siblings.map((other) => colourOf(other, stock)),
        ]
      : [];
  const hasSizeVariants = sizes.length > 0;
  // Sizes win over colours: a hit with both is SIZE, and one with neither gets an empty type.
  const variantType = hasSizeVariants
    ? ProductVariants.SIZE
    : colours.length > 0
      ? ProductVariants.COLOR
      : '';
  return {
    ...ObjectMapper.serialize(hit),
    productDetails: {
      ...hit.cmsProductRail,
      productDetails: hit.cmsProductRail,
      stock,
      variants: colours,
      variantType,
      selectedColor: colours[0]?.color ?? '',
      hasSizeVariants,
      colorVariantCode: hit.id,
    },
    selectedVariant: {
      ...hit.cmsProductRail,
      stock,
      variants: sizes,
      variantType,
      colorVariantCode: colours.length > 0 ? hit.id : '',
      hasSizeVariants,
      selectedSize: sizes[0]?.size ?? '',
      sizeCode: sizes[0]?.code ?? '',
    },
  };
}
