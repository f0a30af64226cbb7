import { ConfigHelper } from '@/config/ConfigHelper';
import { LocaleService } from '@/i18n/LocaleService';
import type { PromiseRequest } from '@/models/DeliveryPromise';
import type { CartItem } from './BroadleafCart';
import { needsDelivery } from './itemDelivery';

interface PromisedGoods {
  id: string;
  cartItems?: readonly Pick<CartItem, 'sku' | 'quantity' | 'vendorRef' | 'internalAttributes'>[];
}

interface PromisedPlace {
  areaCode: string;
  areaName: string;
  /** The pickup store. */
  storeCode?: string;
}

const toTextOrNull = (value: unknown): string | null => (value ? String(value) : null);

export function buildPromiseRequest(
  { id, cartItems = [] }: PromisedGoods,
  way: PromiseRequest['order_delivery_type'],
  { areaCode, areaName, storeCode = '' }: PromisedPlace,
): PromiseRequest {
  const country = LocaleService.current().countryCode;
  return {
    request_id: id,
    organization_code: country,
    origin_site: ConfigHelper.getConceptName().toUpperCase(),
    store_id: storeCode,
    order_delivery_type: way,
    ship_to_address: { country, zip_code: areaCode, state: areaName, city: areaName, area: areaName },
    promise_lines: cartItems
      .filter(needsDelivery)
      .map(({ sku, quantity, vendorRef, internalAttributes = {} }, index) => ({
        department_code: toTextOrNull(internalAttributes.conceptRmsCode),
        line_id: String(index),
        item_id: sku ?? '',
        required_qty: String(quantity),
        primary_supplier: toTextOrNull(vendorRef),
        vendor_type: toTextOrNull(internalAttributes.vendorType),
      })),
  };
}
