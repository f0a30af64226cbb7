import { Card } from '@/components/wrappers/Card';
import type { Cart } from '@/features/cart/models/Cart';
import { InstalmentOffers as Offers } from '@/features/orders/components/InstalmentOffers';
import { roundAmount } from '@/utils/money';
import { useInstalments } from './instalments';

/** Offers of instalment providers for this basket, without the cash fee. */
export const InstalmentOffers = ({ cart }: { cart: Cart }) => (
  <Offers
    offers={useInstalments(cart)}
    amount={roundAmount(cart.totalPrice.value - cart.paymentCost.value)}
    Frame={Card}
  />
);
