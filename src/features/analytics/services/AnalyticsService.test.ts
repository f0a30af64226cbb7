import { expect, test, vi } from 'vitest';
import { allQuiet } from '@/testing/allQuiet';
import { startStore } from '@/testing/render';
import { sandbox } from '@/testing/sandbox';
import { PerformanceReportingService } from '../performance/PerformanceReportingService';
import { AnalyticsServiceHelper } from './AnalyticsServiceHelper';

test('50 events from before the start arrive once and in order, even if one tracker cannot start', async () => {
  vi.spyOn(PerformanceReportingService, 'initialize').mockRejectedValueOnce(new Error('no'));
  startStore();
  const labels = Array.from({ length: 50 }, (_, index) => `event ${index}`);
  for (const eventLabel of labels) AnalyticsServiceHelper.trackEvent({ eventLabel });
  const { events } = sandbox.shared;
  await vi.waitFor(() => expect(events.length).toBeGreaterThanOrEqual(50));
  await allQuiet();
  expect(events.map(({ payload }) => payload)).toEqual(labels.map((eventLabel) => ({ eventLabel })));
});
