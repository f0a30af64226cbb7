import { afterEach, expect, test } from 'vitest';
import { isHybris } from '@/root';
import { calledAccessors, launchAccessorNames, valueAccessors } from '@/testing/accessorNames';
import { ConfigHelper } from './ConfigHelper';
import { configuration } from './configuration';

afterEach(() => configuration.use(undefined));

const accessors = ConfigHelper as unknown as Record<string, unknown>;
const values = [...valueAccessors, ...(isHybris ? launchAccessorNames : [])];
const calls = [...calledAccessors, ...(isHybris ? [] : launchAccessorNames)];

/** Every other accessor understands a text. */
const ARGUMENTS: Record<string, unknown[]> = {
  isPHEventDisallowed: [[], {}],
  isPHEventTypeDisallowed: [{}],
  checkPostHogEventDisallowed: [{}],
  checkAnalyticsEventDisAllowed: [{}],
  isEventDisAllowed: [{}],
  getSocialUrl: [{ colors: {} }],
  getFreeShippingBarValues: [false],
};

const kind = (value: unknown) => (Array.isArray(value) ? 'list' : typeof value);
const answer = (name: string) => {
  const accessor = accessors[name];
  return typeof accessor === 'function' ? accessor(...(ARGUMENTS[name] ?? ['x', 'y'])) : accessor;
};

test('every accessor is there, in the form in which it is asked', () => {
  const wrong = [
    ...values.filter((name) => !(name in accessors) || typeof accessors[name] === 'function'),
    ...calls.filter((name) => typeof accessors[name] !== 'function'),
  ];
  expect(wrong).toEqual([]);
});

test('without any configuration accessors answer in the same form, or that there is nothing', () => {
  const all = [...values, ...calls];
  const usual = all.map((name) => kind(answer(name)));
  configuration.use({});
  const changed = all.filter((name, at) => {
    const bare = answer(name);
    return bare !== undefined && kind(bare) !== usual[at];
  });
  expect(changed).toEqual([]);
  const withNothing = all.filter((name) => answer(name) === undefined);
  expect(withNothing.sort()).toEqual([
    'bloomreachConfig',
    'bloomreachConfigInfo',
    'getBloomreachCdpConfig',
    'getCategoryAmplienceDataSlots',
    'getMoengageConfig',
    'getValueForKey',
    'getVueRecommendationCatalogFields',
  ]);
});
