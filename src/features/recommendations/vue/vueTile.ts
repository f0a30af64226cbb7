import { pricesFor } from '@/models/employeePrice';
import { SearchProduct } from '@/models/SearchProduct';
import { percentOff } from '@/utils/percentOff';
import { badgeOf } from '../components/railTile';
import type { VueProduct } from './VueModule';

/** A recommended product as the shared tile draws it, at the prices of this shopper. */
export function vueTile(product: VueProduct, isEmployee: boolean): SearchProduct {
  const { price: full, sale_price, employee_price: employeePrice } = product;
  const { price, wasPrice } = pricesFor(
    { price: sale_price || full, wasPrice: full, employeePrice },
    isEmployee,
  );
  const id = product.colorVariantCode || product.code || product.id;
  return new SearchProduct({
    id,
    colorVariantCode: id,
    name: product.title,
    manufacturer: product.brand,
    concept: product.concept,
    price,
    wasPrice,
    percentageDiscount: percentOff(price, wasPrice),
    imagePortrait: product.image_link,
    imageSquare: product.image_link,
    badges: product.badges.map(badgeOf),
  });
}
