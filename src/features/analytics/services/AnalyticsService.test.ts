import { expect, test, vi } from 'vitest';
import { allQuiet } from '@/testing/allQuiet';
import { startStore } from '@/testing/render';
import { sandbox } from '@/testing/sandbox';
import { PerformanceReportingService } from '../performance/PerformanceReportingService';
import { AnalyticsActions } from '../state/AnalyticsActions';
import { AnalyticsServiceHelper } from './AnalyticsServiceHelper';

test('50 events from before the start arrive once and in order, even if one tracker cannot start', async () => {
  vi.spyOn(PerformanceReportingService, 'initialize').mockRejectedValueOnce(new Error('no'));
  const store = startStore();
  const labels = Array.from({ length: 50 }, (_, index) => `event ${index}`);
  for (const [index, eventLabel] of labels.entries()) {
    if (index % 2) store.dispatch(AnalyticsActions.trackEvent({ eventLabel }));
    else AnalyticsServiceHelper.trackEvent({ eventLabel });
  }
  const { events } = sandbox.shared;
  await vi.waitFor(() => expect(events.length).toBeGreaterThanOrEqual(50));
  await allQuiet();
  expect(events.map(({ payload }) => payload)).toEqual(labels.map((eventLabel) => ({ eventLabel })));
});
