import { onDemand } from '@/store/onDemand';
import { supervise } from '@/store/supervise';

/** The watchers load while the launch screen is shown, and no action is lost. */
export const startWatchers = () =>
  supervise({
    watchShop: onDemand('', () => import('./watchShop').then(({ watchShop }) => watchShop)),
  });
