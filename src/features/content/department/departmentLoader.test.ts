import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { configuration } from '@/config/configuration';
import { AnalyticsUtils } from '@/features/analytics/services/AnalyticsUtils';
import { I18nService } from '@/i18n/I18nService';
import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';
import { startStore } from '@/testing/render';
import { need, sandbox } from '@/testing/sandbox';
import { holdAnswers } from '@/testing/shop';
import { AmpliencePageType } from '../models/AmpliencePageType';
import { type DepartmentLoader, departmentLoader, preloadHome } from './departmentLoader';

const { defaultDepartment } = LocalStorageKeys;
const openLink = vi.fn();
let loader: DepartmentLoader;

beforeEach(async () => {
  need('departments');
  await I18nService.init();
  startStore();
  loader = departmentLoader({ pageType: AmpliencePageType.AmplienceDepartmentPage, openLink });
});
afterEach(() => {
  loader.close();
  vi.restoreAllMocks();
});

/** Link of the first banner on the shown page. */
const firstBannerLink = (): string =>
  loader.getState().cmsData?.slots.flatMap(({ components }) => components)[0]?.trendingBanners[0].urlLink ??
  '';

const selection = () => {
  const { slotName, loading, loadError } = loader.getState();
  return { slotName, loading, loadError, stored: LocalStorage.get(defaultDepartment) };
};

async function expectShown(url: string, category: string) {
  const { stored, ...state } = selection();
  expect(state).toEqual({ slotName: url, loading: false, loadError: '' });
  expect(firstBannerLink()).toMatch(new RegExp(`^/c/${category}`));
  expect(await stored).toBe(url);
  const { type } = loader.getState().departmentList.buttons.find(({ linkUrlText }) => linkUrlText === url)!;
  expect(AnalyticsUtils.getSelectedDepartment()).toBe(type);
}

test.each([
  ['on the first department at the first launch', undefined, '/department/women', 'znwomen'],
  ['on the department of the last visit', '/department/men', '/department/men', 'znmen'],
  ['on a stored department with a "/" at its end', '/department/men/', '/department/men', 'znmen'],
  [
    'on the first department if the stored one is no longer listed',
    '/department/garden',
    '/department/women',
    'znwomen',
  ],
  [
    'on the first department if the stored one has lost its page',
    '/department/closed',
    '/department/women',
    'znwomen',
  ],
])('the shop opens %s', async (_, stored, url, category) => {
  sandbox.shared.settingsOf('content').switches.closedDepartment = 'on';
  for (const isAtOnce of [true, false]) {
    configuration.use({
      ...configuration.current(),
      isHomeAmplienceParallelEnabled: isAtOnce,
      isParallelDeptCallEnabled: isAtOnce,
    });
    if (stored) await LocalStorage.set(defaultDepartment, stored);
    else await LocalStorage.remove(defaultDepartment);
    await loader.openFirstDepartment();
    await expectShown(url, category);
  }
  // The content service refuses calls with data about the shopper.
  const requests = sandbox.shared.requests.filter(({ service }) => service === 'content');
  expect(new Set(requests.map(({ status }) => status))).toEqual(
    new Set(stored?.match(/garden|closed/) ? [200, 404] : [200]),
  );
});

test.each([
  ['the department chosen at the first launch', '/department/men', '/department/men'],
  ['its usual one if the chosen one has lost its page', '/department/nowhere', '/department/women'],
])('a shop without a menu of departments opens %s', async (_, stored, url) => {
  configuration.change({ isThemeSupport: false, hasDepartmentListing: false });
  await LocalStorage.set(defaultDepartment, stored);
  await loader.openFirstDepartment();
  expect(loader.getState()).toMatchObject({ slotName: url, cmsData: {}, loadError: '' });
});

test('where nobody can choose, the shop may later open with another department', async () => {
  configuration.change({ isThemeSupport: false, hasDepartmentListing: false });
  await loader.openFirstDepartment();
  configuration.change({ fallbackDepartment: '/department/men' });
  await loader.openFirstDepartment();
  expect(loader.getState().slotName).toBe('/department/men');
});

test.each([
  ['is not requested again', 'none', 1],
  ['is requested again if it failed', 'error', 2],
] as const)('the page that the start requests in advance %s', async (_, failure, times) => {
  const content = sandbox.shared.settingsOf('content');
  const requestCount = () => sandbox.shared.requests.filter(({ service }) => service === 'content').length;
  const before = requestCount();
  content.failure = failure;
  await preloadHome().catch(() => {});
  await vi.waitFor(() => expect(requestCount() - before).toBe(2));
  content.failure = 'none';
  await loader.openFirstDepartment();
  await expectShown('/department/women', 'znwomen');
  expect(requestCount() - before, 'the list and the page').toBe(2 * times);

  await loader.refresh();
  expect(requestCount() - before, 'each answer serves once').toBe(2 * times + 2);
});

test('a lost answer does not cost the page its tabs', async () => {
  sandbox.shared.faults.push({ path: 'DepartmentListing', times: 1, delay: 0, failure: 'error' });
  await loader.openFirstDepartment();
  await expectShown('/department/women', 'znwomen');
});

test('a page that has arrived is shown without the list of departments, whose tabs follow', async () => {
  configuration.change({ isHomeAmplienceParallelEnabled: true, isParallelDeptCallEnabled: true });
  sandbox.shared.faults.push({ path: 'DepartmentListing', times: 2, delay: 0, failure: 'error' });
  await loader.openFirstDepartment();
  expect(loader.getState()).toMatchObject({ slotName: '/department/women', loading: false, loadError: '' });
  expect(firstBannerLink()).toMatch(/^\/c\/znwomen/);
  const answer = holdAnswers(({ url }) => url.includes('DepartmentListing'));
  await loader.refresh();
  expect(loader.getState()).toMatchObject({ isRefreshing: false, loadError: '' });
  expect(loader.getState().departmentList.buttons).toEqual([]);
  answer();
  await loader.openSharedDepartment();
  expect(loader.getState().departmentList.buttons.length).toBeGreaterThan(1);
});

test('a department without a category page shows an error, and stays chosen', async () => {
  sandbox.shared.settingsOf('content').switches.closedDepartment = 'on';
  await LocalStorage.set(defaultDepartment, '/department/closed');
  const shop = departmentLoader({ pageType: AmpliencePageType.AmplienceCategoryPage, openLink });
  await shop.openFirstDepartment();
  expect(shop.getState()).toMatchObject({
    slotName: '/department/closed',
    cmsData: undefined,
    loading: false,
  });
  expect(shop.getState().loadError).not.toBe('');
  expect(await LocalStorage.get(defaultDepartment)).toBe('/department/closed');
  shop.close();
});

test('a department that loads late does not replace the one chosen after it', async () => {
  await loader.openFirstDepartment();
  const answer = holdAnswers(({ url }) => url.includes('kids'));
  const men = loader.onDepartmentMenuPress('/department/men');
  const kids = loader.onDepartmentMenuPress('/department/kids');
  expect(loader.getState()).toMatchObject({
    slotName: '/department/kids',
    loading: true,
    cmsData: undefined,
  });
  await men;
  expect(loader.getState()).toMatchObject({ loading: true, cmsData: undefined });
  answer();
  await kids;
  await expectShown('/department/kids', 'znkids');
});

test.each(['onRetryPress', 'refresh'] as const)(
  'a page that failed shows the error under its tab, and loads at the next try (%s)',
  async (again) => {
    await loader.openFirstDepartment();
    sandbox.shared.settingsOf('content').failure = 'error';
    await loader.onDepartmentMenuPress('/department/men');
    expect(loader.getState()).toMatchObject({
      slotName: '/department/men',
      loading: false,
      cmsData: undefined,
    });
    expect(loader.getState().loadError).not.toBe('');

    sandbox.shared.settingsOf('content').failure = 'none';
    await loader[again]();
    await expectShown('/department/men', 'znmen');
  },
);

test('a page stays when refreshing it fails', async () => {
  await loader.openFirstDepartment();
  sandbox.shared.settingsOf('content').failure = 'error';
  const refresh = loader.refresh();
  expect(loader.getState()).toMatchObject({ isRefreshing: true, loading: false });
  await refresh;
  expect(loader.getState().isRefreshing).toBe(false);
  await expectShown('/department/women', 'znwomen');
});

test('reloading a page, as at a sign-in, keeps the department that was chosen on another page', async () => {
  const shop = departmentLoader({ pageType: AmpliencePageType.AmplienceCategoryPage, openLink });
  await shop.openFirstDepartment();
  await loader.openFirstDepartment();
  await loader.onDepartmentMenuPress('/department/men');
  await shop.reloadPage();
  await loader.openSharedDepartment();
  await expectShown('/department/men', 'znmen');
  shop.close();
});

test('a sign-in asks for the page only, which stays as it is if members see the same', async () => {
  await loader.openFirstDepartment();
  const { cmsData } = loader.getState();
  const banners = cmsData!.slots.flatMap(({ components }) =>
    components.flatMap(({ trendingBanners }) => trendingBanners),
  );
  // The shopper has seen it.
  banners[0].isTrackSent = true;
  const { requests } = sandbox.shared;
  const before = requests.length;
  await loader.reloadPage();
  expect(requests.slice(before).filter(({ service }) => service === 'content')).toHaveLength(1);
  expect(loader.getState().cmsData).toBe(cmsData);
});

test('a menu entry that is a plain link opens its page and does not change the department', async () => {
  await loader.openFirstDepartment();
  const chosenAt = () => LocalStorage.get(LocalStorageKeys.deptSelectedTimeStamp);
  const before = await chosenAt();
  await loader.onDepartmentMenuPress('/offers');
  expect(openLink).toHaveBeenCalledWith('/offers');
  expect([await chosenAt(), AnalyticsUtils.getSelectedDepartment()]).toEqual([before, 'Women']);
  await expectShown('/department/women', 'znwomen');
});
