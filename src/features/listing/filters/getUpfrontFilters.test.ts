import { expect, test } from 'vitest';
import { getUpfrontFilters } from './getUpfrontFilters';

test('facets in the header are sorted by priority, each once, or as Bloomreach has sorted them', () => {
  const entries = [
    ['size', 9],
    ['color', 3],
    ['brand', 1],
    ['color', 4],
  ].map(([name, upfrontPriority]) => ({
    name: String(name),
    upfrontPriority: Number(upfrontPriority),
  }));
  const namesOf = (isBloomreach: boolean) => getUpfrontFilters(entries, isBloomreach).map(({ name }) => name);
  expect(namesOf(false)).toEqual(['brand', 'color']);
  expect(namesOf(true)).toEqual(['size', 'color', 'brand']);
});
