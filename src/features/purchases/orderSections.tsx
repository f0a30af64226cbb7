import { Card } from '@/components/wrappers/Card';
import type { SectionRow } from '@/components/wrappers/SectionTable';
import type { Confirmation } from '@/features/confirmation/Confirmation';
import { OrderTotal } from '@/features/confirmation/sections/OrderTotal';
import { Shipments } from '@/features/confirmation/sections/Shipments';
import { DeliveryPickUpInfoView } from '@/features/orders/components/DeliveryPickUpInfoView';
import { Payments } from '@/features/orders/components/Payments';
import { costOf } from '@/features/orders/models/paymentsOf';
import { OrderHead } from './components/OrderHead';

type Facts = Pick<Confirmation, 'order' | 'shipments'>;

const Head = ({ order }: Facts) => (
  <Card>
    <OrderHead order={order} />
  </Card>
);

const Place = ({ order: { pickUpPlace } }: Facts) => (
  <Card>{pickUpPlace && <DeliveryPickUpInfoView place={pickUpPlace} />}</Card>
);

/** The page of an order from top to bottom. */
export const orderSections: readonly SectionRow<Facts>[] = [
  { name: 'head', Section: Head },
  { name: 'place', isDue: ({ order }) => order.pickUpPlace !== undefined, Section: Place },
  { name: 'shipments', isDue: ({ shipments }) => shipments.length > 0, Section: Shipments },
  { name: 'total', Section: OrderTotal },
  { name: 'payments', isDue: ({ order }) => costOf(order) > 0, Section: Payments },
];
