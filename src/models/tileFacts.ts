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
}: SearchProduct) => ({
  code: id,
  name,
  brand: manufacturer,
  picture: imagePortrait || imageSquare,
  price,
  wasPrice,
});
