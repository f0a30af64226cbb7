import type { SearchProduct } from './SearchProduct';

/** What a tile has told of its product, for the page that it opens. */
export const seenOf = ({
  id,
  name,
  manufacturer,
  imagePortrait,
  imageSquare,
  price,
  wasPrice,
}: SearchProduct) => ({
  code: id,
  name,
  brand: manufacturer,
  picture: imagePortrait || imageSquare,
  price,
  wasPrice,
});
