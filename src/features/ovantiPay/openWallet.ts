import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { reportAccountPress } from '@/features/loyalty/reportAccountPress';
import type { AppNavigation } from '@/navigation/useAppNavigation';
import { isHybris } from '@/root';
import { StoreProviderService } from '@/store/StoreProviderService';
import { GAActions, GAEvents, GALabel } from '@/utils/AppConstants';
import { OvantiPaySelector } from './state/OvantiPaySelector';

/** Opens the wallet from the account. Shoppers without one see its advantages. */
export function openWallet(navigation: AppNavigation): void {
  const balance = OvantiPaySelector.getOvantiPayBalance(StoreProviderService.getStore().getState());
  const isOvantiPay = balance?.isOvantiPay === true;
  if (isHybris && isOvantiPay) {
    reportAccountPress('ovantipay', GALabel.ovantiPayCard, GALabel.ovantiPayMyAccount);
    AnalyticsServiceHelper.trackEvent({
      event: GAEvents.ovantiPay,
      eventAction: GAActions.ovantiPayScreenViewed,
      eventLabel: GALabel.na,
    });
  }
  const route = isOvantiPay ? 'ovantiPayWalletScreen' : 'ovantiPayWalletBenefits';
  navigation.navigate(route, { isOvantiPay });
}
