import { ConfigHelper } from '@/config/ConfigHelper';
import type { Cart } from '@/features/cart/models/Cart';
import { navigateToUrl } from '@/navigation/openLink';
import type { AppNavigation } from '@/navigation/useAppNavigation';

/** To the plans of the banks; nothing where a shop has no page for them. */
export function openMonthly(_cart: Cart, _navigation: AppNavigation) {
  const page = ConfigHelper.getBankEmiDetails();
  return page ? () => navigateToUrl(page) : undefined;
}
