/*
 * Tests the same two kinds of press by the events that arrive at the analytics kit, not by spying
 * on the helpers in between. Navigation is mocked, so opening a link only records its address.
 */
import { expect, test, vi } from 'vitest';
import { openFromOutside } from '@/navigation/incomingLinks';
import { PlatformUtils } from '@/platform/PlatformUtils';
import { waitForKitEvents } from '@/testing/kits';
import { pressedInApp, reportPushPress } from './reportPushPress';

vi.mock(import('@/navigation/incomingLinks'), async (load) => ({
  ...(await load()),
  openFromOutside: vi.fn(),
}));

/** Reads a query like React Native: a bare "%" throws, and everything after a second "=" is lost. */
class PhoneSearchParams {
  private readonly values = new Map<string, string>();
  constructor(query: string) {
    for (const pair of query.replace(/^\?/, '').split('&').filter(Boolean)) {
      const [key, value] = pair.split('=').map((part) => decodeURIComponent(part.replace(/\+/g, ' ')));
      if (!this.values.has(key)) this.values.set(key, value);
    }
  }
  get = (key: string): string | null => this.values.get(key) ?? null;
}

/**
 * The fragment at the end must not become part of the campaign's name.
 */
const linkWith = (campaign: string) =>
  `/ae/en/offers?utm_source=app&utm_medium=push&utm_campaign=${campaign}#top`;

// The last row encodes the whole link, so its "?", "&" and "=" are hidden until it is decoded. The
// campaign "eid" must still be found, while navigation gets the link exactly as it came.
test.each([
  [linkWith('50%off'), '50%off'],
  [linkWith('size=xl'), 'size=xl'],
  [linkWith('summer+sale%20%2B1%26more'), 'summer sale +1&more'],
  [encodeURIComponent(linkWith('eid')), 'eid'],
])('a pressed message with the link "%s" opens, and its campaign is counted', async (url, campaign) => {
  vi.stubGlobal('URLSearchParams', PhoneSearchParams);
  pressedInApp(url);
  vi.unstubAllGlobals();
  expect(vi.mocked(openFromOutside).mock.calls).toEqual([[url]]);
  // Looks for one matching event among all, so other events of the same press don't matter.
  expect(await waitForKitEvents('GoogleAnalytics')).toContainEqual([
    'campaign_details',
    expect.objectContaining({ medium: 'push', campaign }),
  ]);
});

test.each([
  ['iPhone', true],
  ['Android phone', false],
])('a message pressed outside the app is reported on an iPhone only: %s', async (_, isIOS) => {
  vi.spyOn(PlatformUtils, 'isIOS').mockReturnValue(isIOS);
  const campaign = 'https://shop.example/ae/en/?utm_source=app&utm_campaign=eid';
  // Without a url there is no delivery rating to report, which leaves the campaign as the only
  // source of events.
  reportPushPress({ url: null, campaign });
  // Narrowed to one name, because counting the campaign can add events of its own.
  const events = (await waitForKitEvents('GoogleAnalytics')).filter(
    ([name]) => name === 'notification_clicked_outside',
  );
  expect(events).toEqual(isIOS ? [['notification_clicked_outside', { params: campaign }]] : []);
});
