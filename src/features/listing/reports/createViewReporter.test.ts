import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { SearchProduct } from '@/models/SearchProduct';
import { allQuiet } from '@/testing/allQuiet';
import { sandbox } from '@/testing/sandbox';
import { createViewReporter } from './createViewReporter';

const tracking = { impressionUrl: '/seen', viewUrl: '/viewed/[STARTTIME]/[ENDTIME]' };
const sponsored = new SearchProduct({ id: '1', isSponsoredProduct: true, fccTrackingInfo: tracking });
const ordinary = new SearchProduct({ id: '2', fccTrackingInfo: tracking });

beforeEach(() => {
  vi.useFakeTimers({ toFake: ['Date'] });
});
afterEach(() => {
  vi.useRealTimers();
});

test('a sponsored product is reported once when seen, and once with how long, if that was long enough', async () => {
  const note = createViewReporter();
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
  await allQuiet();
  const adEvents = sandbox.shared.events.filter(({ kind }) => kind === 'bloomreach ads');
  expect(adEvents.map(({ payload }) => payload)).toEqual([
    { url: '/seen' },
    { url: `/viewed/${start}/${start + 1011}` },
  ]);
});
