/*
 * Tests that a message pressed in the app opens its link and has its campaign counted, and that a
 * press outside the app sends its own event on an iPhone only. Navigation is mocked, and spies on
 * the analytics services record what was told.
 */
import { expect, test, vi } from 'vitest';
import { AnalyticsService } from '@/features/analytics/services/AnalyticsService';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { openFromOutside } from '@/navigation/incomingLinks';
import { PlatformUtils } from '@/platform/PlatformUtils';
import { pressedInApp, pushOpened } from './pushOpened';

vi.mock(import('@/navigation/incomingLinks'), async (load) => ({
  ...(await load()),
  openFromOutside: vi.fn(),
}));

/** Reads a query like React Native: a bare "%" throws, and everything after a second "=" is lost. */
class PhoneSearchParams {
  private readonly values = new Map<string, string>();
  constructor(query: string) {
    for (const pair of query.replace(/^\?/, '').split('&').filter(Boolean)) {
      // Destructuring keeps two parts, so "utm_campaign=size=xl" yields just "size" here. Each "+"
      // becomes a space before decoding; the other way round, a "+" decoded from "%2B" would be
      // lost too.
      const [key, value] = pair.split('=').map((part) => decodeURIComponent(part.replace(/\+/g, ' ')));
      if (!this.values.has(key)) this.values.set(key, value);
    }
  }
  get = (key: string): string | null => this.values.get(key) ?? null;
}

// In the last row, "+" and "%20" become spaces, "%2B" a plus and "%26" an ampersand that must not
// split the query.
test.each([
  ['50%off', '50%off'],
  ['size=xl', 'size=xl'],
  ['summer+sale%20%2B1%26more', 'summer sale +1&more'],
])('a pressed message of the campaign "%s" opens, and is counted', (written, campaignName) => {
  // Replaced only around the press, so that the link is read under the phone's rules and the
  // expectations run with the normal globals.
  vi.stubGlobal('URLSearchParams', PhoneSearchParams);
  const told = vi.spyOn(AnalyticsService, 'trackEvent').mockReset();
  const url = `/ae/en/offers?utm_source=app&utm_medium=push&utm_campaign=${written}#top`;
  pressedInApp(url);
  vi.unstubAllGlobals();
  expect(vi.mocked(openFromOutside).mock.calls).toEqual([[url]]);
  expect(told.mock.calls[0][0]).toMatchObject({ payload: { campaignMedium: 'push', campaignName } });
});

test.each([
  ['iPhone', true],
  ['Android phone', false],
])('a message pressed outside the app on an %s', (_, isIOS) => {
  vi.spyOn(PlatformUtils, 'isIOS').mockReturnValue(isIOS);
  const told = vi.spyOn(AnalyticsServiceHelper, 'trackGa4CustomEvent').mockReset();
  const campaign = 'https://shop.example/ae/en/?utm_source=app&utm_campaign=eid';
  pushOpened({ url: '', campaign });
  // The empty list demands that Android sends no such event at all.
  expect(told.mock.calls).toEqual(isIOS ? [['notification_clicked_outside', { params: campaign }]] : []);
});
