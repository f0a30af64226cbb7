export interface PromiseRequest {
  request_id: string;
  organization_code: string;
  origin_site: string;
  store_id: string;
  order_delivery_type: 'HD' | 'CNC' | 'PICKUP';
  ship_to_address: Record<'country' | 'zip_code' | 'state' | 'city' | 'area', string>;
  promise_lines: {
    department_code: string | null;
    line_id: string;
    item_id: string;
    required_qty: string;
    primary_supplier: string | null;
    vendor_type: string | null;
  }[];
}

export interface DeliveryPromise {
  deliveryEstimateMessage?: string;
  remainingCutoffTimeInMinutes?: number;
  /** Delivery date of goods from a nearby store. */
  ffsDelivery?: string | { deliveryEstimateMessage?: string };
}
