import { expect, vi } from 'vitest';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { type KitCall, kitCallsOf } from '../../sandbox/kits/kitCalls';
import { allQuiet } from './allQuiet';
import { sandbox } from './sandbox';

/** Calls to another company's kit, with those that it refused. */
export const toldTo = (kit: string): KitCall[] =>
  kitCallsOf(sandbox.shared).filter((call) => call.kit === kit);
export const refusedByKits = (): string[] =>
  kitCallsOf(sandbox.shared).flatMap(({ kit, refused }) => (refused ? [`${kit}: ${refused}`] : []));

let ends = 0;

/**
 * All that a kit is told of what has happened up to now. Events leave in their order, so a last one brings all others
 * along.
 */
export async function allToldTo(kit: 'TagManager' | 'GoogleAnalytics'): Promise<unknown[][]> {
  await allQuiet();
  ends += 1;
  const end = `the_end_${ends}`;
  AnalyticsServiceHelper.trackEvent({ event: end });
  AnalyticsServiceHelper.trackGa4CustomEvent(end);
  const told = () => toldTo(kit).map(({ facts }) => facts);
  await vi.waitFor(() => expect(JSON.stringify(told())).toContain(`"${end}"`));
  return told().filter((facts) => !JSON.stringify(facts).includes('"the_end_'));
}
