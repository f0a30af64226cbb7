import { watchAnalytics } from '@/features/analytics/state/AnalyticsSaga';
import { onDemand } from '@/store/onDemand';
import { supervise } from '@/store/supervise';

/** The launch screen only needs analytics. All other watchers load while it is shown, and no action is lost. */
export const startWatchers = () =>
  supervise({
    watchAnalytics,
    watchShop: onDemand('', () => import('./watchShop').then(({ watchShop }) => watchShop)),
  });
