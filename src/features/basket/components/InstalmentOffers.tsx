import { Card } from '@/components/wrappers/Card';
import type { Cart } from '@/features/cart/models/Cart';
import { InstalmentOffers as Offers } from '@/features/orders/components/InstalmentOffers';
import { useInstalments } from './useInstalments';

/** Who splits this basket into payments. */
export const InstalmentOffers = ({ cart }: { cart: Cart }) => (
  <Offers offers={useInstalments(cart)} amount={cart.totalPrice.value} Ground={Card} />
);
