import { expect, test } from 'vitest';
import { PagePerfBreakPoints as Page } from '@/utils/performance/breakPoints';
import { reportOf, timesOfPage } from './pageReport';

const calls = ['first', 'second'];
test.each([
  [
    'parallel requests take as long as the longest one',
    'parallel',
    { first: [10, 40], second: [30] },
    100,
    40,
    60,
  ],
  ['the times of sequential requests add up', 'sequential', { first: [10, 40], second: [30] }, 100, 70, 30],
  ['without requests all the time is the phone’s', 'parallel', {}, 100, 0, 100],
] as const)('%s', (_, type, times, total, totalResponseTimes, totalClientProcessingTime) => {
  const pageTimes = timesOfPage([{ breakpointIds: calls, type }], times, total);
  expect(pageTimes).toEqual({ totalResponseTimes, totalClientProcessingTime });
});

test('impossible times are not reported, and each page only ten times', () => {
  expect(timesOfPage([{ breakpointIds: calls, type: 'sequential' }], { first: [200] }, 100)).toBeUndefined();
  expect(reportOf('accountLogin', 50, {})).toBeUndefined();
  const reports = Array.from({ length: 12 }, () => reportOf(`${Page.SHIPPING_TO_PAYMENT}-home`, 50, {}));
  expect(reports.filter(Boolean)).toHaveLength(10);
});
