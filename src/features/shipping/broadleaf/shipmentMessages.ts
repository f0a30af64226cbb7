import type { ShipmentKind } from '@/features/orders/models/shipmentPlan';
import type { AreaEstimate } from '@/features/product/broadleaf/BrowseRepository';

/** When each kind of shipment comes, which its lines do not say in this root. */
export function shipmentMessages({
  deliveryEstimateMessage,
  ffsDelivery,
}: AreaEstimate): Partial<Record<ShipmentKind, string>> {
  return {
    ordinary: deliveryEstimateMessage,
    vendor: deliveryEstimateMessage,
    fromStore: typeof ffsDelivery === 'string' ? ffsDelivery : ffsDelivery?.deliveryEstimateMessage,
  };
}
