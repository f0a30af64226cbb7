import { useState } from 'react';
import type { CartLine } from '@/features/cart/models/CartLine';
import { Shipments } from '@/features/confirmation/sections/Shipments';
import { OrderItemList } from '@/features/orders/components/OrderItemList';
import { OrderShipmentView } from '@/features/orders/components/OrderShipmentView';
import type { Order } from '@/features/orders/models/Order';
import type { OrderShipment } from '@/features/orders/models/shipmentsOfOrder';
import { separateCancelled } from '@/features/orders/models/statusGroups';
import { RateExperienceModal } from '@/features/orders/ratings/RateExperienceModal';
import type { DeliveryToRate } from '@/features/orders/ratings/RatingTypes';
import { productsOf, useReviewSheet } from '@/features/orders/reviews/useReviewSheet';
import { isHybris } from '@/root';
import { openOrderedProduct } from '../openOrderedProduct';
import { CancelledProductList } from './CancelledProductList';
import { ParcelActions } from './ParcelActions';
import { ResendGiftCard } from './ResendGiftCard';

/** Parcels with dates and actions, followed by cancelled goods. */
export function Parcels({ order, shipments }: { order: Order; shipments: readonly OrderShipment[] }) {
  const [deliveryToRate, setDeliveryToRate] = useState<DeliveryToRate>();
  const [openLists, setOpenLists] = useState<Record<string, boolean>>({});
  const reviews = useReviewSheet();
  const { live, cancelled } = separateCancelled(shipments);
  const openItem = (entry: CartLine) => openOrderedProduct(entry, order.site);
  /** In Broadleaf, one switch opens the lists of all parcels. */
  const listSwitch = ({ key }: OrderShipment) => {
    const list = isHybris ? key : 'all';
    const areAllShown = openLists[list] ?? false;
    return { areAllShown, onToggle: () => setOpenLists({ ...openLists, [list]: !areAllShown }) };
  };
  return (
    <>
      {live.length > 0 && (
        <Shipments
          order={order}
          shipments={live}
          renderShipment={(shipment) => (
            <OrderShipmentView
              shipment={shipment}
              items={
                <OrderItemList entries={shipment.entries} onItemPress={openItem} {...listSwitch(shipment)} />
              }
            >
              <ResendGiftCard order={order} shipment={shipment} />
              <ParcelActions
                order={order}
                shipment={shipment}
                onRateDelivery={setDeliveryToRate}
                onRateProducts={() => reviews.open(order.code, productsOf(shipment.entries))}
              />
            </OrderShipmentView>
          )}
        />
      )}
      {cancelled.length > 0 && (
        <CancelledProductList entries={cancelled} areAll={live.length === 0} onItemPress={openItem} />
      )}
      <RateExperienceModal delivery={deliveryToRate} onClose={() => setDeliveryToRate(undefined)} />
      {reviews.sheet}
    </>
  );
}
