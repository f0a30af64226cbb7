import type { ShipmentKind } from '@/features/orders/models/shipmentPlan';
import type { AreaEstimate } from '@/features/product/broadleaf/BrowseRepository';

/** Delivery dates by kind of shipment. The cart's lines lack them in Broadleaf. */
export function readShipmentEstimates({
  deliveryEstimateMessage,
  ffsDelivery,
}: AreaEstimate): Partial<Record<ShipmentKind, string>> {
  return {
    ordinary: deliveryEstimateMessage,
    vendor: deliveryEstimateMessage,
    fromStore: typeof ffsDelivery === 'string' ? ffsDelivery : ffsDelivery?.deliveryEstimateMessage,
  };
}
