import { accountClicks } from '@/features/loyalty/accountClicks';
import { routeInStack } from '@/navigation/mover';
import { RouteNames } from '@/navigation/RouteNames';
import type { AppNavigation } from '@/navigation/useAppNavigation';
import { StoreProviderService } from '@/store/StoreProviderService';
import { OvantiPaySelector } from './state/OvantiPaySelector';

/** From the account to the wallet; whoever has none yet learns what it is good for. */
export function openWallet(navigation: AppNavigation): void {
  const balance = OvantiPaySelector.getOvantiPayBalance(StoreProviderService.getStore().getState());
  const isOvantiPay = balance?.isOvantiPay === true;
  if (isOvantiPay) accountClicks.wallet();
  const route = isOvantiPay ? RouteNames.ovantiPayWalletScreen : RouteNames.ovantiPayWalletBenefits;
  navigation.navigate(routeInStack(route, navigation), { isOvantiPay });
}
