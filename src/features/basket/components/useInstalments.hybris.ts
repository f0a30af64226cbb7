import { useSelector } from 'react-redux';
import type { Cart } from '@/features/cart/models/Cart';
import { ExperimentSelector } from '@/features/experiments/state/ExperimentSelector';

type Known = { [Provider in 'tamaraEmiData' | 'tabbyEmiData']?: object };

export function useInstalments(cart: Cart) {
  const hasTamara = useSelector(ExperimentSelector.isTamaraInBasket);
  const hasTabby = useSelector(ExperimentSelector.isTabbyInBasket);
  const { tamaraEmiData, tabbyEmiData } = cart as Known;
  return { ...(hasTamara && { tamara: tamaraEmiData }), ...(hasTabby && { tabby: tabbyEmiData }) };
}
