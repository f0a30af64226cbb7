import type { SearchProduct } from '@/models/SearchProduct';
import { stockIn } from '../facts/stockIn';

export type ListedSize = SearchProduct['size'][number];

/** The colours of a listed product, its own one first. */
export const coloursOf = ({ id, color, thumbnailImg, siblings }: SearchProduct) => [
  { code: id, name: color, picture: thumbnailImg },
  ...siblings.map((sibling) => ({ code: sibling.code, name: sibling.color, picture: sibling.thumbnail })),
];

export const pictureOf = ({ imagePortrait, imageSquare }: SearchProduct): string =>
  imagePortrait || imageSquare;

/** False only where the search knows that it is sold out. */
export const isListedInStock = ({ inStock }: SearchProduct): boolean => inStock !== false && inStock !== 0;

/** The same size in another colour, where its code differs. A size may be listed twice, and be sold out only once. */
export function findMatchingSize(
  sizes: readonly ListedSize[],
  wantedSize?: ListedSize,
): ListedSize | undefined {
  const matchingSizes = sizes.filter(({ size }) => size === wantedSize?.size);
  return (
    matchingSizes.find(({ code }) => code === wantedSize?.code) ??
    matchingSizes.find(({ isInstock }) => isInstock) ??
    matchingSizes[0]
  );
}

/** Only the warehouse of the shopper's city counts for large items. */
export const isMissingIn = ({ stockWarehouseDetails }: SearchProduct, warehouse?: string): boolean =>
  warehouse !== undefined &&
  stockWarehouseDetails.length > 0 &&
  stockIn(stockWarehouseDetails, warehouse) === 0;
