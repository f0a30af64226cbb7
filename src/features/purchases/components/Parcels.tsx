import { useState } from 'react';
import type { Entries } from '@/features/cart/models/Entries';
import { Shipments } from '@/features/confirmation/sections/Shipments';
import type { Order } from '@/features/orders/models/Order';
import type { OrderShipment } from '@/features/orders/models/shipmentsOfOrder';
import { RateExperienceModal, type ToRate } from '@/features/orders/ratings/RateExperienceModal';
import { productsOf, useProductReviews } from '@/features/orders/reviews/useProductReviews';
import { openProduct } from '@/navigation/openProduct';
import { RouteNames } from '@/navigation/RouteNames';
import { isHybris } from '@/root';
import { ParcelActions } from './ParcelActions';

/** The page of an article that was ordered. */
function open({ product, productId, sku, productName: name, thumbnailImage: picture }: Entries): void {
  const code = isHybris ? product?.code : productId || product?.code;
  if (code) openProduct({ code, sku, name, picture }, { from: RouteNames.orderDetails });
}

/** What comes when, and what the shopper can do about each parcel. */
export function Parcels({ order, shipments }: { order: Order; shipments: readonly OrderShipment[] }) {
  const [toRate, setToRate] = useState<ToRate>();
  const reviews = useProductReviews();
  return (
    <>
      <Shipments
        order={order}
        shipments={shipments}
        onItemPress={open}
        renderActions={(shipment) => (
          <ParcelActions
            order={order}
            shipment={shipment}
            onRateDelivery={setToRate}
            onRateProducts={({ entries }) => reviews.open(order.code, productsOf(entries))}
          />
        )}
      />
      <RateExperienceModal part={toRate} onClose={() => setToRate(undefined)} />
      {reviews.sheet}
    </>
  );
}
