import { beforeEach, expect, test, vi } from 'vitest';
import { ConfigHelper } from '@/config/ConfigHelper';
import { openFromOutside } from '@/navigation/incomingLinks';
import * as OutsideKit from '@/platform/OutsideKit';
import { isHybris } from '@/root';
import { openAttributedLink } from './attributedLink';

vi.mock(import('@/navigation/incomingLinks'), async (load) => ({
  ...(await load()),
  openFromOutside: vi.fn(),
}));
const opened = vi.mocked(openFromOutside);
const clicked = (params: object) => ({ params: { '+clicked_branch_link': true, ...params } });

beforeEach(() => {
  opened.mockReset();
  vi.spyOn(ConfigHelper, 'shouldSentDecodedURLFromBranch').mockReturnValue(true);
});

test.each([
  ['its address', clicked({ $canonical_url: '/ae/en/offers' }), '/ae/en/offers'],
  [
    'its name without one',
    clicked({ $canonical_url: '', $canonical_identifier: '/ae/en/p/1' }),
    '/ae/en/p/1',
  ],
  ['the phone’s own', clicked({ $android_url: '/ae/en/c/2' }), isHybris ? undefined : '/ae/en/c/2'],
  ['what it hides', { params: { '+non_branch_link': 'https://x.test/?gcm_webUrl=%2Fkw%2Fen' } }, '/kw/en'],
  ['a broken one as it is', clicked({ $canonical_url: '/100%' }), '/100%'],
  ['nothing without a link', { params: {} }, undefined],
  ['nothing after a failure', { error: 'offline' }, undefined],
])('an advertised link opens %s', async (_, link, target) => {
  await openAttributedLink(link);
  expect(opened.mock.calls).toEqual(target ? [[target]] : []);
});

test('a click that was followed before opens nothing again', async () => {
  const link = clicked({ $canonical_url: '/ae/en/offers', '+click_timestamp': 1798000000 });
  await openAttributedLink(link);
  await openAttributedLink(link);
  expect(opened).toHaveBeenCalledTimes(1);
});

test.runIf(!isHybris)('a foreign link opens with each press, but not once more after a failure', async () => {
  const params = { '+non_branch_link': 'https://x.test/?gcm_webUrl=%2Fkw%2Fen%2Foffers' };
  await openAttributedLink({ params });
  await openAttributedLink({ params });
  const kit = vi.spyOn(OutsideKit, 'askKit').mockResolvedValue(params);
  await openAttributedLink({ error: 'offline' });
  expect(kit).toHaveBeenCalled();
  expect(opened).toHaveBeenCalledTimes(2);
});
