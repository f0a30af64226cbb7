import { onDemand } from '@/store/onDemand';
import { supervise } from '@/store/supervise';

const loadWatchers = () => import('./watchShop').then(({ watchShop }) => watchShop);

/** The watchers load while the launch screen is being drawn, and no action is lost. */
export function startWatchers(): Generator {
  // A failure doesn't matter here: the first action tries again.
  loadWatchers().catch(() => {});
  return supervise({ watchShop: onDemand('', loadWatchers) });
}
