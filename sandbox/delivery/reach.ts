import type { Found } from '../catalogue/catalogue';
import type { Area } from '../catalogue/places';
import { warehousesOf } from '../stock/stock';
import type { World } from '../world';
import { warehouseOf } from './slots';

/** Vendors that deliver only to the areas next to a warehouse. */
const LOCAL_VENDORS = ['V1002'];
const NEAR = 'Z1';

/** Tells whether an article can be delivered to an area. */
export function reaches(world: World, { product: { delivery }, sku }: Found, area: Area): boolean {
  if (delivery.virtual) return true;
  if (delivery.vendor?.type === 'DROPSHIP') {
    return area.zone === NEAR || !LOCAL_VENDORS.includes(delivery.vendor.code);
  }
  if (!delivery.largeItem) return true;
  const warehouse = warehouseOf(area);
  return warehouse !== '' && warehousesOf(world, sku.sku)[warehouse] !== 0;
}
