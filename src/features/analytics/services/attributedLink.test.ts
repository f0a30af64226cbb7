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
const openMock = vi.mocked(openFromOutside);
const clickedLink = (params: object) => ({ params: { '+clicked_branch_link': true, ...params } });

beforeEach(() => {
  openMock.mockReset();
  vi.spyOn(ConfigHelper, 'shouldSendDecodedURLFromBranch').mockReturnValue(true);
});

test.each([
  ['its address', clickedLink({ $canonical_url: '/ae/en/offers' }), '/ae/en/offers'],
  [
    'its identifier if it has no address',
    clickedLink({ $canonical_url: '', $canonical_identifier: '/ae/en/p/1' }),
    '/ae/en/p/1',
  ],
  [
    'the address for this phone’s system, in Broadleaf',
    clickedLink({ $android_url: '/ae/en/c/2' }),
    isHybris ? undefined : '/ae/en/c/2',
  ],
  [
    'the address inside another service’s link',
    { params: { '+non_branch_link': 'https://x.test/?gcm_webUrl=%2Fkw%2Fen' } },
    '/kw/en',
  ],
  ['a badly encoded address as it is', clickedLink({ $canonical_url: '/100%' }), '/100%'],
  ['nothing without a link', { params: {} }, undefined],
  ['nothing if the phone sends null', { params: null as never }, undefined],
  ['nothing after a failure', { error: 'offline' }, undefined],
])('an advertised link opens %s', async (_, link, target) => {
  await openAttributedLink(link);
  expect(openMock.mock.calls).toEqual(target ? [[target]] : []);
});

test('a click is followed only once', async () => {
  const link = clickedLink({ $canonical_url: '/ae/en/offers', '+click_timestamp': 1798000000 });
  await openAttributedLink(link);
  await openAttributedLink(link);
  expect(openMock).toHaveBeenCalledTimes(1);
});

test.runIf(!isHybris)(
  'another service’s link opens at each press, but not again after an error',
  async () => {
    const params = { '+non_branch_link': 'https://x.test/?gcm_webUrl=%2Fkw%2Fen%2Foffers' };
    await openAttributedLink({ params });
    await openAttributedLink({ params });
    const kit = vi.spyOn(OutsideKit, 'askKit').mockResolvedValue(params);
    await openAttributedLink({ error: 'offline' });
    expect(kit).toHaveBeenCalled();
    expect(openMock).toHaveBeenCalledTimes(2);
  },
);
