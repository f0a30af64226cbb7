import { useMemo } from 'react';
import { ConfigHelper } from '@/config/ConfigHelper';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { navigateToLoyaltyScreen } from '@/navigation/memberScreens';
import { routeInStack } from '@/navigation/mover';
import { type RouteName, RouteNames } from '@/navigation/RouteNames';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { isHybris } from '@/root';
import { GAActions, GAEvents, GALabel } from '@/utils/AppConstants';

/** The roots name the same two facts the other way round. */
const [label, action] = isHybris
  ? [GALabel.homePage, GAActions.onClickBarCode]
  : [GAActions.onClickBarCode, GALabel.homePage];

/** Where the header of home and shop leads. */
export function useHeaderMoves() {
  const navigation = useAppNavigation();
  return useMemo(() => {
    const open = (route: RouteName) => navigation.navigate(routeInStack(route, navigation));
    const tell = (eventLabel: string) =>
      AnalyticsServiceHelper.trackEvent({
        event: ConfigHelper.getCategoryName(),
        eventLabel,
        eventAction: GAActions.iconClicked,
      });

    return {
      navigateToSearchScreen: () => open(RouteNames.search),
      onOvantiPress() {
        navigateToLoyaltyScreen(navigation);
        tell(GALabel.ovanti);
      },
      onNotificationPress() {
        open(RouteNames.notificationCenterScreen);
        tell(GALabel.notification);
      },
      navigateToScanScreen: ConfigHelper.getScanningFeatureStatus()
        ? () => {
            open(RouteNames.scanScreen);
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
