import { isHybris } from '@/root';
import type { SearchProduct } from './SearchProduct';

/** Facts that a tile has shown, for the page that it opens. */
export const tileFacts = ({
  id,
  name,
  manufacturer,
  imagePortrait,
  imageSquare,
  price,
  wasPrice,
  imageFormat,
}: SearchProduct) => ({
  code: id,
  name,
  brand: manufacturer,
  picture: imagePortrait || imageSquare,
  price,
  wasPrice,
  // The Hybris page has the product's own shape, whatever that of the tile.
  ...(isHybris && imageFormat !== '' && { isSquare: imageFormat.toUpperCase() === 'SQUARE' }),
});
