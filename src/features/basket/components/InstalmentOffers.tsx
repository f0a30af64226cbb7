import { Card } from '@/components/wrappers/Card';
import type { Cart } from '@/features/cart/models/Cart';
import { InstalmentOffers as Offers } from '@/features/orders/components/InstalmentOffers';

type Known = { [Provider in 'tamaraEmiData' | 'tabbyEmiData']?: object };

/** Who splits this basket into payments. */
export const InstalmentOffers = ({ cart }: { cart: Cart }) => {
  const { tamaraEmiData: tamara, tabbyEmiData: tabby } = cart as Known;
  return <Offers offers={{ tamara, tabby }} amount={cart.totalPrice.value} Ground={Card} />;
};
