import { useMemo } from 'react';
import { ConfigHelper } from '@/config/ConfigHelper';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { navigateToLoyaltyScreen } from '@/navigation/memberScreens';
import type { RouteKey } from '@/navigation/RouteKey';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { isHybris } from '@/root';
import { GAActions, GAEvents, GALabel } from '@/utils/AppConstants';

/** The roots name the same two facts the other way round. */
const [label, action] = isHybris
  ? [GALabel.homePage, GAActions.onClickBarCode]
  : [GAActions.onClickBarCode, GALabel.homePage];

/** Opens the pages behind the buttons of the header. */
export function useHeaderMoves() {
  const navigation = useAppNavigation();
  return useMemo(() => {
    const open = (route: RouteKey) => navigation.navigate(route);
    const tell = (eventLabel: string) =>
      AnalyticsServiceHelper.trackEvent({
        event: ConfigHelper.getCategoryName(),
        eventLabel,
        eventAction: GAActions.iconClicked,
      });

    return {
      navigateToSearchScreen: () => open('search'),
      onOvantiPress() {
        navigateToLoyaltyScreen(navigation);
        tell(GALabel.ovanti);
      },
      onNotificationPress() {
        open('notificationCenter');
        tell(GALabel.notification);
      },
      navigateToScanScreen: ConfigHelper.getScanningFeatureStatus()
        ? () => {
            open('scanScreen');
            AnalyticsServiceHelper.trackEvent({
              event: GAEvents.inStoreProductBarcodeScan,
              eventLabel: label,
              eventAction: action,
            });
          }
        : undefined,
    };
  }, [navigation]);
}
