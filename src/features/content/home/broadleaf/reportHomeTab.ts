import { ConfigHelper } from '@/config/ConfigHelper';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { AnalyticsUtils } from '@/features/analytics/services/AnalyticsUtils';
import { report } from '@/features/analytics/services/report';
import { isSignedIn } from '@/features/session/state/isSignedIn';
import { GAActions } from '@/utils/constants/gaActions';
import { GACustomDimensionKey, GACustomDimensionValue } from '@/utils/constants/gaCustomDimensions';
import { GALabel } from '@/utils/constants/gaLabel';
import { GA } from '@/utils/constants/screens';

/** Reports a press on the home tab, with the shown department and whether the shopper is signed in. */
export function reportHomeTab(): void {
  const { loggedIn, guest } = GACustomDimensionValue;
  AnalyticsServiceHelper.trackScreenName({ cs: 'CrossDepartmentScreen' });
  AnalyticsServiceHelper.trackScreenName({ ga: GA.department + AnalyticsUtils.getSelectedDepartment() });
  AnalyticsServiceHelper.setCustomDimension({
    key: GACustomDimensionKey.loginStatus,
    value: isSignedIn() ? loggedIn : guest,
  });
  report(ConfigHelper.getCategoryName(), GAActions.tabBarClicked, GALabel.home);
}
