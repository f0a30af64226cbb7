import { ConfigHelper } from '@/config/ConfigHelper';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { report } from '@/features/analytics/services/report';
import { navigateToLoyaltyScreen } from '@/navigation/memberScreens';
import type { RouteKey } from '@/navigation/RouteKey';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { isHybris } from '@/root';
import { StorageService } from '@/storage/StorageService';
import { GAActions } from '@/utils/constants/gaActions';
import { GAEvents } from '@/utils/constants/gaEvents';
import { GALabel } from '@/utils/constants/gaLabel';
import { GA } from '@/utils/constants/screens';

/** The roots report action and label the other way round. */
const [label, action] = isHybris
  ? [GALabel.homePage, GAActions.onClickBarCode]
  : [GAActions.onClickBarCode, GALabel.homePage];

/** Opens the pages behind the buttons of the header. */
export function useHeaderButtons() {
  const navigation = useAppNavigation();
  const open = (route: RouteKey) => navigation.navigate(route);
  const reportPress = (icon: string) => report(ConfigHelper.getCategoryName(), GAActions.iconClicked, icon);

  return {
    navigateToSearchScreen: () => open('search'),
    async onOvantiPress() {
      navigateToLoyaltyScreen(navigation);
      reportPress(GALabel.ovanti);
      const isMember = await StorageService.isLoggedInUser();
      if (!isMember) AnalyticsServiceHelper.trackScreenName({ ga: GA.signIn });
    },
    onNotificationPress() {
      open('notificationCenter');
      reportPress(GALabel.notification);
    },
    navigateToScanScreen: ConfigHelper.isScanningFeatureEnabled()
      ? () => {
          open('scanScreen');
          report(GAEvents.inStoreProductBarcodeScan, action, label);
        }
      : undefined,
  };
}
