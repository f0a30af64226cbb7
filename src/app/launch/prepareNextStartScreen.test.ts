import { beforeEach, expect, test, vi } from 'vitest';
import { configuration } from '@/config/configuration';
import { PlatformUtils } from '@/platform/PlatformUtils';
import { isHybris } from '@/root';
import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys as Keys } from '@/storage/LocalStorageKeys';
import { prepareStorage } from '@/storage/prepareStorage';
import { isAppUpdated } from './isAppUpdated';
import { prepareNextStartScreen } from './prepareNextStartScreen';
import { STEP_FLAGS, type Step } from './steps';

vi.mock('./isAppUpdated');

const NOW = new Date('2026-03-01T10:00:00Z').getTime();
const WEEK = 7 * 24 * 60 * 60 * 1000;

interface Situation {
  config?: object;
  isIOS?: boolean;
  isUpdated?: boolean;
  department?: string;
  chosenAt?: number;
}

async function arrange(situation: Situation): Promise<void> {
  const { config = {}, isIOS = false, isUpdated = false } = situation;
  configuration.change({ stickyDepartmentTimestamp: WEEK, ...config });
  vi.spyOn(PlatformUtils, 'isIOS').mockReturnValue(isIOS);
  vi.mocked(isAppUpdated).mockResolvedValue(isUpdated);
  if (situation.department) await LocalStorage.set(Keys.defaultDepartment, situation.department);
  if (situation.chosenAt) await LocalStorage.set(Keys.deptSelectedTimeStamp, situation.chosenAt);
}

beforeEach(() => {
  vi.useFakeTimers({ toFake: ['Date'], now: NOW });
});

const plain = { isThemeSupport: false };
const women = { department: '/department/women', chosenAt: NOW };

test.each<[string, Situation, string]>(
  isHybris
    ? [
        ['a new phone', {}, 'countryLanguage storeStockOnBoardingScreen deptSelectionOnBoarding'],
        [
          'an iPhone and a shop without departments',
          { isIOS: true, config: plain, isUpdated: true, ...women },
          'countryLanguage notifyMe uspWalkThrough enableLocation storeStockOnBoardingScreen app',
        ],
        [
          'an update without the page about stock in stores',
          { isUpdated: true, config: { ...plain, isStoreStockOnboardScreenDisplayed: false }, ...women },
          'countryLanguage uspWalkThrough enableLocation featureOnBoarding app',
        ],
        [
          'an update of a shop with departments',
          { isUpdated: true, ...women },
          'countryLanguage storeStockOnBoardingScreen app',
        ],
      ]
    : [
        ['a new phone', {}, 'countryLanguage enableLocation deptSelectionOnBoarding'],
        [
          'an iPhone and a shop without departments',
          { isIOS: true, config: plain, isUpdated: true, ...women },
          'countryLanguage enableLocation notifyMe uspWalkThrough app',
        ],
        [
          'an update without a choice of areas',
          { isUpdated: true, config: { ...plain, shouldEnableAreaSelection: false }, ...women },
          'countryLanguage uspWalkThrough featureOnBoarding app',
        ],
        [
          'a build for one country',
          { isUpdated: true, config: { ...plain, shouldBypassCountryLanguageSelection: true }, ...women },
          'enableLocation app',
        ],
      ],
)('the first screens come in the right order for %s', async (_, situation, expected) => {
  await arrange(situation);
  const steps: string[] = [];
  for (const expectedStep of expected.split(' ')) {
    const { opens } = await prepareNextStartScreen();
    steps.push(opens);
    if (expectedStep in STEP_FLAGS) await LocalStorage.set(STEP_FLAGS[opens as Step], true);
  }
  expect(steps.join(' ')).toBe(expected);
});

const expired = 'deptSelectionOnBoarding';

test.each<[string, Situation, string, string | null]>([
  ['chosen less than a week ago', { ...women, chosenAt: NOW - WEEK + 1 }, 'app', '/department/women'],
  ['chosen a week ago', { ...women, chosenAt: NOW - WEEK }, expired, ''],
  ['chosen at an unknown time', { department: '/department/women' }, expired, ''],
  [
    'chosen, and never asked for again',
    { department: '/department/women', config: { isStickyDepartmentEnabled: false } },
    'app',
    '/department/women',
  ],
  ['none chosen', { chosenAt: NOW }, expired, null],
  [
    'none chosen, in a shop without departments',
    { config: { ...plain, isStickyDepartmentEnabled: false } },
    isHybris ? 'app' : expired,
    null,
  ],
])('the department that the app starts with: %s', async (_, situation, opens, department) => {
  for (const flag of Object.values(STEP_FLAGS)) await LocalStorage.set(flag, true);
  await arrange(situation);
  expect((await prepareNextStartScreen()).opens).toBe(opens);
  expect(await LocalStorage.get(Keys.defaultDepartment)).toBe(department);
});

test('a phone that can store nothing asks for another department, and goes on with it', async () => {
  for (const flag of Object.values(STEP_FLAGS)) await LocalStorage.set(flag, true);
  await arrange({ ...women, chosenAt: NOW - WEEK });
  vi.spyOn(await prepareStorage(), 'setItem').mockRejectedValue(new Error('The disk is full'));
  expect((await prepareNextStartScreen()).opens).toBe(expired);
  await arrange(women);
  expect((await prepareNextStartScreen()).opens).toBe('app');
});
