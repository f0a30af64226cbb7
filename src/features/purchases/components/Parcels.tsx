import { useState } from 'react';
import { Shipments } from '@/features/confirmation/sections/Shipments';
import type { Order } from '@/features/orders/models/Order';
import type { OrderShipment } from '@/features/orders/models/shipmentsOfOrder';
import { RateExperienceModal, type ToRate } from '@/features/orders/ratings/RateExperienceModal';
import { productsOf, useProductReviews } from '@/features/orders/reviews/useProductReviews';
import { openArticle } from '../openArticle';
import { ParcelActions } from './ParcelActions';

/** What comes when, and what the shopper can do about each parcel. */
export function Parcels({ order, shipments }: { order: Order; shipments: readonly OrderShipment[] }) {
  const [toRate, setToRate] = useState<ToRate>();
  const reviews = useProductReviews();
  return (
    <>
      <Shipments
        order={order}
        shipments={shipments}
        onItemPress={openArticle}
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
