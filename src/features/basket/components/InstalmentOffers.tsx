import { Card } from '@/components/wrappers/Card';
import type { Cart } from '@/features/cart/models/Cart';
import { InstalmentOffers as Offers } from '@/features/orders/components/InstalmentOffers';
import { roundAmount } from '@/utils/money';
import { useInstalments } from './useInstalments';

/** Who splits this basket into payments. That takes no fee for cash at the door. */
export const InstalmentOffers = ({ cart }: { cart: Cart }) => (
  <Offers
    offers={useInstalments(cart)}
    amount={roundAmount(cart.totalPrice.value - cart.paymentCost.value)}
    Ground={Card}
  />
);
