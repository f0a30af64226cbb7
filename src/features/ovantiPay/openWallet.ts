import { report } from '@/features/analytics/services/report';
import { reportAccountPress } from '@/features/loyalty/reportAccountPress';
import type { AppNavigation } from '@/navigation/useAppNavigation';
import { isHybris } from '@/root';
import { getState } from '@/store/getState';
import { NO_WALLET } from './services/WalletServiceTypes';
import { OvantiPaySelector } from './state/OvantiPaySelector';

/** Opens the wallet from the account. Shoppers without one see its advantages. */
export function openWallet(navigation: AppNavigation): void {
  const state = getState();
  const balance = OvantiPaySelector.getOvantiPayBalance(state);
  const error = OvantiPaySelector.getOvantiPayBalanceError(state);
  // A wallet that failed to load can be loaded again on its own page.
  const isOvantiPay = balance ? balance.isOvantiPay === true : error !== '' && !error.includes(NO_WALLET);
  if (isHybris && isOvantiPay) {
    reportAccountPress('ovantipay', 'ovanti_pay_card', 'ovanti_pay_my_account');
    report('ovanti_pay', 'ovanti_pay_screen_viewed', 'na');
  }
  const route = isOvantiPay ? 'ovantiPayWalletScreen' : 'ovantiPayWalletBenefits';
  navigation.navigate(route, { isOvantiPay });
}
