import { ConfigHelper } from '@/config/ConfigHelper';
import type { Cart } from '@/features/cart/models/Cart';
import { I18nService } from '@/i18n/I18nService';
import { openMenuNode } from '@/navigation/openMenuNode';
import type { AppNavigation } from '@/navigation/useAppNavigation';

/** Opens the banks' instalment plans. Undefined where a shop has no page for them. */
export function openMonthly(_cart: Cart, navigation: AppNavigation) {
  const navigationData = ConfigHelper.getBankEmiDetails();
  if (!navigationData) return undefined;
  return () =>
    openMenuNode({ title: I18nService.t('discovery:cardInstalments'), navigationData }, navigation);
}
