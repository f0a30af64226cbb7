import { report } from '@/features/analytics/services/report';
import { reportAccountPress } from '@/features/loyalty/reportAccountPress';
import type { AppNavigation } from '@/navigation/useAppNavigation';
import { isHybris } from '@/root';
import { getState } from '@/store/getState';
import { GAActions } from '@/utils/constants/gaActions';
import { GAEvents } from '@/utils/constants/gaEvents';
import { GALabel } from '@/utils/constants/gaLabel';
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
    reportAccountPress('ovantipay', GALabel.ovantiPayCard, GALabel.ovantiPayMyAccount);
    report(GAEvents.ovantiPay, GAActions.ovantiPayScreenViewed, GALabel.na);
  }
  const route = isOvantiPay ? 'ovantiPayWalletScreen' : 'ovantiPayWalletBenefits';
  navigation.navigate(route, { isOvantiPay });
}
