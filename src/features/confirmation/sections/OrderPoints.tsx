import { LoyaltyWidget } from '@/features/loyalty/components/LoyaltyWidget';
import type { Confirmation } from '../Confirmation';

/** What the order earns at the loyalty programme. */
export const OrderPoints = ({ order }: Confirmation) => (
  <LoyaltyWidget origin="orderConfirmation" points={order.totalLoyaltyPoints} />
);
