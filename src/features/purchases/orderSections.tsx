import type { SectionRow } from '@/components/wrappers/SectionTable';
import type { Confirmation } from '@/features/confirmation/Confirmation';
import { Card } from '@/features/confirmation/sections/Card';
import { OrderTotal } from '@/features/confirmation/sections/OrderTotal';
import { Shipments } from '@/features/confirmation/sections/Shipments';
import { DeliveryPickUpInfoView } from '@/features/orders/components/DeliveryPickUpInfoView';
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
];
