import { railShape } from '@/components/product/tileSize';
import { getAlgoliaImageUrl } from '@/features/search/services/getAlgoliaImageUrl';
import type { SearchBadge } from '@/models/Badge';
import { pricesFor } from '@/models/employeePrice';
import { copyWith } from '@/models/model';
import type { BackEndBadge, RailProduct } from '@/models/RailProduct';
import { SearchProduct } from '@/models/SearchProduct';
import { isHybris } from '@/root';
import { flagOf } from '@/utils/flagOf';
import { percentOff } from '@/utils/percentOff';

/** The engine's badges are written like those of the back ends. */
export const badgeOf = ({ badges, position, visible }: BackEndBadge): SearchBadge => ({
  ...badges,
  position,
  visibility: flagOf(visible) !== false,
});

/** The picture in the size of a rail's tiles. */
function picturesOf(address: string) {
  const place = railShape().picture === 'imageSquare' ? 'imageSquare' : 'productRails';
  const picture = getAlgoliaImageUrl(address, place);
  return { imagePortrait: picture, imageSquare: picture };
}

/** A product of the search index as a rail's tile draws it, with the id that the root's product page needs. */
export const foundTileOf = (product: SearchProduct): SearchProduct =>
  copyWith(product, {
    ...picturesOf(product.pictures[0] ?? product.imagePortrait),
    id: isHybris ? product.id : product.sku,
    isSponsoredProduct: false,
  });

/** A recommended product as the shared tile draws it, with the id that the root's product page needs. */
export function tileOf(product: RailProduct, isEmployee = false) {
  const { code, colorVariantCode, sku, name, brand, imageUrl, priceValue, basePrice, employeePrice, badges } =
    product;
  const usual = { price: priceValue, wasPrice: basePrice?.value ?? 0, employeePrice: employeePrice?.value };
  const { price, wasPrice } = pricesFor(usual, isEmployee);
  return new SearchProduct({
    id: isHybris ? code : sku,
    colorVariantCode,
    // Lists at Broadleaf refuse products without their id.
    ...(!isHybris && { productId: code }),
    sku,
    name,
    manufacturer: brand.name,
    concept: product.concept.name,
    url: product.url,
    price,
    wasPrice,
    percentageDiscount: percentOff(price, wasPrice),
    ...picturesOf(imageUrl),
    badges: badges.map(badgeOf),
  });
}
