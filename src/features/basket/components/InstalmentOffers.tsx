import { useSelector } from 'react-redux';
import { Card } from '@/components/wrappers/Card';
import type { Cart } from '@/features/cart/models/Cart';
import { RecommendationSelector } from '@/features/experiments/state/RecommendationSelector';
import { InstalmentOffers as Offers } from '@/features/orders/components/InstalmentOffers';

type Known = { [Provider in 'tamaraEmiData' | 'tabbyEmiData']?: object };

/** Who splits this basket into payments. */
export const InstalmentOffers = ({ cart }: { cart: Cart }) => {
  const hasTamara = useSelector(RecommendationSelector.isTamaraInBasket);
  const hasTabby = useSelector(RecommendationSelector.isTabbyInBasket);
  const { tamaraEmiData, tabbyEmiData } = cart as Known;
  const offers = { ...(hasTamara && { tamara: tamaraEmiData }), ...(hasTabby && { tabby: tabbyEmiData }) };
  return <Offers offers={offers} amount={cart.totalPrice.value} Ground={Card} />;
};
