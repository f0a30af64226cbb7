import { railShape } from '@/components/product/tileSize';
import { getAlgoliaImageUrl } from '@/features/search/services/getAlgoliaImageUrl';
import type { SearchBadge } from '@/models/Badge';
import { pricesFor } from '@/models/employeePrice';
import type { BackEndBadge, RailProduct } from '@/models/RailProduct';
import { SearchProduct } from '@/models/SearchProduct';
import { isHybris } from '@/root';
import { flagOf } from '@/utils/flagOf';
import { percentOff } from '@/utils/percentOff';

/** The engine's badges are written like those of the back ends. */
export const badgeOf = ({ badges, position, visible }: BackEndBadge): SearchBadge => ({
  ...badges,
  position,
  visibility: flagOf(visible),
});

/** A recommended product as the shared tile draws it, with the id that the root's product page needs. */
export function tileOf(product: RailProduct, isEmployee = false) {
  const { code, objectID, sku, name, brand, imageUrl, priceValue, basePrice, employeePrice, badges } =
    product;
  const place = railShape().picture === 'imageSquare' ? 'imageSquare' : 'productRails';
  const picture = getAlgoliaImageUrl(imageUrl, place);
  const usual = { price: priceValue, wasPrice: basePrice?.value ?? 0, employeePrice: employeePrice?.value };
  const { price, wasPrice } = pricesFor(usual, isEmployee);
  return new SearchProduct({
    // Some products from the search index only have the index's own id.
    id: isHybris ? code || objectID : sku,
    // Lists at Broadleaf refuse products without their id, and may hold any size.
    ...(!isHybris && { productId: code, skuList: product.childDetail.map((size) => String(size.sku)) }),
    sku,
    name,
    manufacturer: brand.name,
    price,
    wasPrice,
    percentageDiscount: percentOff(price, wasPrice),
    imagePortrait: picture,
    imageSquare: picture,
    badges: badges.map(badgeOf),
    flashSaleData: product.flashSaleData,
  });
}
