import type { Cart } from '@/features/cart/models/Cart';
import { monthlyKind, openMonthlyPage } from '@/features/productDetails/hybris/monthlyPage';
import type { AppNavigation } from '@/navigation/useAppNavigation';

/** Opens the banks' instalment plans. Undefined where no bank offers any. */
export function openMonthly({ installmentEligibleData: terms }: Cart, navigation: AppNavigation) {
  const { minimumThreshold: threshold = 0 } = (terms ?? {}) as { minimumThreshold?: number };
  return monthlyKind() && threshold > 0 ? () => openMonthlyPage(navigation, threshold) : undefined;
}
