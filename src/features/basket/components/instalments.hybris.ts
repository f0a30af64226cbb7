import { useSelector } from 'react-redux';
import type { Cart } from '@/features/cart/models/Cart';
import { ExperimentSelector } from '@/features/experiments/state/ExperimentSelector';
import { monthlyPaymentKind, openMonthlyPaymentPage } from '@/features/productDetails/hybris/monthlyPage';
import type { AppNavigation } from '@/navigation/useAppNavigation';

type InstalmentData = { [Provider in 'tamaraEmiData' | 'tabbyEmiData']?: object };

export function useInstalments(cart: Cart) {
  const hasTamara = useSelector(ExperimentSelector.isTamaraInBasket);
  const hasTabby = useSelector(ExperimentSelector.isTabbyInBasket);
  const { tamaraEmiData, tabbyEmiData } = cart as InstalmentData;
  return { ...(hasTamara && { tamara: tamaraEmiData }), ...(hasTabby && { tabby: tabbyEmiData }) };
}

/** Opens the banks' instalment plans. Undefined where no bank offers any. */
export function monthlyPressHandler({ installmentEligibleData: terms }: Cart, navigation: AppNavigation) {
  const { minimumThreshold: threshold = 0 } = (terms ?? {}) as { minimumThreshold?: number };
  return monthlyPaymentKind() && threshold > 0
    ? () => openMonthlyPaymentPage(navigation, threshold)
    : undefined;
}
