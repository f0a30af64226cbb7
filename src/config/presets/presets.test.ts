/*
 * Checks the built-in configuration against the accessors of ConfigHelper in both directions: a
 * path that an accessor reads must have a value, and a built-in value must be read somewhere. The
 * pairs of concept and country come from the production table and the paths from the accessors,
 * both collected once and shared by the tests. The other tests cover the web shop's links, which
 * need a network, and how getFallbackData merges and picks a country.
 */
import { expect, test } from 'vitest';
import { isRecord } from '@/utils/isRecord';
import { mergeDeep } from '@/utils/mergeDeep';
import { pathsOf } from '../accessor';
import { ConfigHelper } from '../ConfigHelper';
import type { Configuration } from '../configuration';
import type { CountryCode } from '../countries';
import { commonConfig } from './commonConfig';
import { getFallbackData } from './localFiles';
import { prodConfig, uatConfig } from './presetTables';

const pairs = (Object.keys(prodConfig) as CountryCode[]).flatMap((country) =>
  Object.keys(prodConfig[country] ?? {}).map((concept) => ({ concept, country })),
);

/**
 * Descriptors hand over the getter function itself, whereas reading the property would run the
 * getter. Plain methods are found under value.
 */
const paths = new Set(
  Object.values(Object.getOwnPropertyDescriptors(ConfigHelper)).flatMap(({ get, value }) =>
    pathsOf(get ?? value),
  ),
);

/** Whether there is a value at a path, which leaves out entries for a system or a language. */
function has(value: unknown, steps: string[]): boolean {
  // Only undefined counts as missing: null, false, 0 and empty text are values.
  if (steps.length === 0) return value !== undefined;
  if (!isRecord(value)) return false;
  const [step, ...rest] = steps;
  const splits = [value.android, value.ios, value.en, value.ar].filter((part) => part !== undefined);
  // A split uses up no step, so its parts get the steps unshortened. In { a: { ios: { b: 1 } } }
  // the path a.b is found through a, then ios, then b. One part that has the value is enough.
  return has(value[step], rest) || splits.some((part) => has(part, steps));
}

test('every setting that an accessor reads has a built-in value for each concept and country', () => {
  // Without any paths, the list of missing values would be empty too and the test would pass
  // unchecked.
  expect(paths.size).toBeGreaterThan(450);
  const missing = pairs.flatMap(({ concept, country }) =>
    [prodConfig, uatConfig].flatMap((table) => {
      const document = mergeDeep(commonConfig, table[country]?.[concept]);
      return [...paths]
        .filter((path) => !has(document, path.split('.')))
        .map((path) => `${concept} ${country} ${path}`);
    }),
  );
  expect(missing).toEqual([]);
});

/** Settings that are read without an accessor. */
const READ_BY_NAME = ['splashVideo'];

/** The paths of all values in a document, without entries for a system or a language. */
const pathsIn = (value: unknown, path = ''): string[] =>
  isRecord(value) && Object.keys(value).length > 0
    ? Object.entries(value).flatMap(([name, entry]) =>
        pathsIn(entry, /^(android|ios|en|ar)$/.test(name) ? path : `${path}${name}.`),
      )
    : [path];

test('every built-in setting is read somewhere, also those inside records', () => {
  const built = [
    commonConfig,
    ...Object.values(prodConfig).flatMap((concepts) => Object.values(concepts ?? {})),
  ];
  // The closing dot, which pathsIn adds as well, keeps names whole: "a.b." is no beginning of
  // "a.bc.".
  const read = [...READ_BY_NAME, ...paths].map((path) => `${path}.`);
  // Either side may be the longer one. An accessor that reads the record "a." covers "a.b.", and
  // one that reads "a.b." covers an empty built-in record "a.".
  const unread = [...new Set(built.flatMap((document) => pathsIn(document)))].filter(
    (path) => !read.some((one) => path.startsWith(one) || one.startsWith(path)),
  );
  expect(unread).toEqual([]);
});

test('every page of the web shop that the configuration links to exists', async () => {
  // Without a match the set is made from null and stays empty, so the count below is what fails.
  const addresses = new Set(
    JSON.stringify(getFallbackData('ae', false)).match(/http:[^"]+pages\/shop\/ae\/[^"]+/g),
  );
  expect(addresses.size).toBeGreaterThan(30);
  const answers = await Promise.all([...addresses].map(async (address) => (await fetch(address)).status));
  expect(new Set(answers)).toEqual(new Set([200]));
});

test('merging changes no preset', () => {
  const before = JSON.stringify([commonConfig, uatConfig]);
  const first = getFallbackData('ae', true);
  const merged: Configuration = mergeDeep(first, { algolia: { appId: 'changed' } });
  // Nested values are changed in place, because a merge that shared them with a preset would go
  // unnoticed if only top-level fields were replaced.
  (merged.strands as Configuration).apiKey = 'changed';
  (first.madaCardBins as string[]).push('changed');
  expect(JSON.stringify([commonConfig, uatConfig])).toBe(before);
  expect(getFallbackData('ae', true)).toEqual(mergeDeep(commonConfig, uatConfig.ae?.zento));
});

test('a country where the concept does not sell gets the configuration of its home country', () => {
  // Outside the Hybris root sellsIn is false for India, so homeCountryOf chooses the country.
  expect(getFallbackData('in', false)).toEqual(getFallbackData('ae', false));
});
