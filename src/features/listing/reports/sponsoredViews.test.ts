import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { FCCAnalyticsService } from '@/features/analytics/services/FCCAnalyticsService';
import { SearchProduct } from '@/models/SearchProduct';
import { sponsoredViews } from './sponsoredViews';

const tracking = { impressionUrl: '/seen', viewUrl: '/viewed' };
const sponsored = new SearchProduct({ id: '1', isSponsoredProduct: true, fccTrackingInfo: tracking });
const ordinary = new SearchProduct({ id: '2', fccTrackingInfo: tracking });

beforeEach(() => {
  vi.useFakeTimers();
});
afterEach(() => {
  vi.useRealTimers();
});

test('a sponsored product tells once that it was there, and once how long, if that was more than a glimpse', () => {
  const seen = vi.spyOn(FCCAnalyticsService, 'trackImpressionEvent').mockResolvedValue();
  const viewed = vi.spyOn(FCCAnalyticsService, 'trackViewEvent').mockResolvedValue();
  const note = sponsoredViews();
  const start = Date.now();
  for (const [visible, time] of [
    [[sponsored, ordinary], 1000],
    [[ordinary], 1],
    [[sponsored], 10],
    [[], 5000],
    [[sponsored], 5000],
    [[], 0],
  ] as const) {
    note(visible);
    vi.advanceTimersByTime(time);
  }
  expect(seen.mock.calls).toEqual([['/seen']]);
  expect(viewed.mock.calls).toEqual([['/viewed', start, start + 1011]]);
});
