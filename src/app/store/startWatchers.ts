import { watchAnalytics } from '@/features/analytics/state/AnalyticsSaga';
import { onDemand } from '@/store/onDemand';
import { supervise } from '@/store/supervise';

/** The launch screen only reports. The shop's watchers arrive while it is shown, and miss nothing. */
export const startWatchers = () =>
  supervise({
    watchAnalytics,
    watchShop: onDemand('', () => import('./watchShop').then(({ watchShop }) => watchShop)),
  });
