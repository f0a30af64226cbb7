import { useSelector } from 'react-redux';
import type { Cart } from '@/features/cart/models/Cart';
import { RecommendationSelector } from '@/features/experiments/state/RecommendationSelector';

type Known = { [Provider in 'tamaraEmiData' | 'tabbyEmiData']?: object };

export function useInstalments(cart: Cart) {
  const hasTamara = useSelector(RecommendationSelector.isTamaraInBasket);
  const hasTabby = useSelector(RecommendationSelector.isTabbyInBasket);
  const { tamaraEmiData, tabbyEmiData } = cart as Known;
  return { ...(hasTamara && { tamara: tamaraEmiData }), ...(hasTabby && { tabby: tabbyEmiData }) };
}
