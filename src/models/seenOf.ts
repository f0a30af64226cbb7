import type { SearchProduct } from './SearchProduct';

/** What a tile has told of its product, for the page that it opens. */
export const seenOf = ({ id, name, imagePortrait, price, wasPrice }: SearchProduct) => ({
  code: id,
  name,
  picture: imagePortrait,
  price,
  wasPrice,
});
