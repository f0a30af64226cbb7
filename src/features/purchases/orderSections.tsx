import type { SectionRow } from '@/components/wrappers/SectionTable';
import { OrderSummary } from '@/features/cart/components/OrderSummary';
import type { Confirmation } from '@/features/confirmation/Confirmation';
import { Card } from '@/features/confirmation/sections/Card';
import { Shipments } from '@/features/confirmation/sections/Shipments';
import { DeliveryPickUpInfoView } from '@/features/orders/components/DeliveryPickUpInfoView';
import { OrderHead } from './components/OrderHead';
import { Payments } from './components/Payments';
import { costOf } from './paymentsOf';
import { isReturnable, OrderReturns } from './returns/components/OrderReturns';

type Facts = Pick<Confirmation, 'order' | 'shipments'>;

const Head = ({ order }: Facts) => (
  <Card>
    <OrderHead order={order} />
  </Card>
);

const Place = ({ order: { pickUpPlace } }: Facts) => (
  <Card>{pickUpPlace && <DeliveryPickUpInfoView place={pickUpPlace} />}</Card>
);

const Total = ({ order }: Facts) => (
  <OrderSummary rows={order.orderSubTotalSummaryBasket} total={costOf(order)} isChanging={false} />
);

/** The page of an order from top to bottom. */
export const orderSections: readonly SectionRow<Facts>[] = [
  { name: 'head', Section: Head },
  { name: 'returns', isDue: ({ order }) => isReturnable(order), Section: OrderReturns },
  { name: 'place', isDue: ({ order }) => order.pickUpPlace !== undefined, Section: Place },
  { name: 'shipments', isDue: ({ shipments }) => shipments.length > 0, Section: Shipments },
  { name: 'total', Section: Total },
  { name: 'payments', isDue: ({ order }) => costOf(order) > 0, Section: Payments },
];
