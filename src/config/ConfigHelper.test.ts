/*
 * Checks that ConfigHelper's accessors keep their types when the configuration is empty. It notes
 * the kind of each answer first, then swaps in an empty configuration and compares by position in
 * the list of names.
 */
import { afterEach, expect, test } from 'vitest';
import { ConfigHelper } from './ConfigHelper';
import { configuration } from './configuration';

afterEach(() => configuration.use(undefined));

/** For accessors that need something other than texts. */
const ARGUMENTS: Record<string, unknown[]> = {
  isPHEventDisallowed: [[], {}],
  isPHEventTypeDisallowed: [{}],
  checkPostHogEventDisallowed: [{}],
  isEventDisallowed: [{}],
  getSocialUrl: [{ colors: {} }],
  getFreeShippingBarValues: [false],
};

const accessors = ConfigHelper as unknown as Record<string, unknown>;
/**
 * Accessors read as properties are listed too, because their getters are enumerable.
 */
const names = Object.keys(ConfigHelper);

/**
 * typeof calls a list an object, so lists get a kind of their own.
 */
const kind = (value: unknown) => (Array.isArray(value) ? 'list' : typeof value);
const answer = (name: string) => {
  const accessor = accessors[name];
  return typeof accessor === 'function' ? accessor(...(ARGUMENTS[name] ?? ['x', 'y'])) : accessor;
};

test('with an empty configuration every accessor returns its usual type, or nothing', () => {
  // Must run before the configuration is emptied, or the answers would be compared with
  // themselves.
  const usual = names.map((name) => kind(answer(name)));
  configuration.use({});
  const changed = names.filter((name, at) => {
    const bare = answer(name);
    return bare !== undefined && kind(bare) !== usual[at];
  });
  // Comparing names instead of a count makes a failure show which accessors changed.
  expect(changed).toEqual([]);
  const withNothing = names.filter((name) => answer(name) === undefined);
  expect(withNothing.sort()).toEqual([
    'bloomreachConfig',
    'getBloomreachCdpConfig',
    'getCategoryAmplienceDataSlots',
    'getMoengageConfig',
    'getVueRecommendationCatalogFields',
  ]);
});
