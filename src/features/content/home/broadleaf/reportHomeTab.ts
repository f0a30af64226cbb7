import { ConfigHelper } from '@/config/ConfigHelper';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { AnalyticsUtils } from '@/features/analytics/services/AnalyticsUtils';
import { report } from '@/features/analytics/services/report';
import { isSignedIn } from '@/features/session/state/isSignedIn';

/** Reports a press on the home tab, with the shown department and whether the shopper is signed in. */
export function reportHomeTab(): void {
  AnalyticsServiceHelper.trackScreenName({ cs: 'CrossDepartmentScreen' });
  AnalyticsServiceHelper.trackScreenName({ ga: `Department: ${AnalyticsUtils.getSelectedDepartment()}` });
  AnalyticsServiceHelper.setCustomDimension({
    key: 'login_status',
    value: isSignedIn() ? 'logged_in' : 'guest',
  });
  report(ConfigHelper.getCategoryName(), 'tab_bar_clicked', 'home');
}
