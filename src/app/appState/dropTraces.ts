import { ConfigHelper } from '@/config/ConfigHelper';
import { isHybris } from '@/root';
import { clearPerformanceTracker } from '@/utils/performance/traces';
import type { StateChange } from './StateChange';

/** Drops the running time measurements, which a pause would falsify. Broadleaf's shops can include pauses. */
export function dropTraces({ previous, next }: StateChange): void {
  if (next !== 'background' || previous === 'background') return;
  if (isHybris || ConfigHelper.getPerformanceTrackingConfig().isTrackOnlyOnForegroundEnabled)
    clearPerformanceTracker();
}
