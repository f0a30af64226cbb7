import { expect, test, vi } from 'vitest';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { isHybris } from '@/root';
import { stepEvents } from './stepEvents';

test.each([
  ['no goods', [false], isHybris ? ['any_international_item'] : []],
  ['some goods', [false, true], ['any_international_item', 'mixed_with_international']],
  ['only goods', [true], ['any_international_item', 'only_international']],
])('%s from abroad are reported as such', (_, isFromAbroad, types) => {
  const event = vi.spyOn(AnalyticsServiceHelper, 'trackGa4CustomEvent');
  stepEvents.trackGoodsFromAbroad(isFromAbroad);
  expect(event.mock.calls.map(([, facts]) => facts?.IS_type)).toEqual(types);
  event.mockRestore();
});
