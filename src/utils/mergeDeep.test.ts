/*
 * Checks how `mergeDeep` combines records, lists and empty values, and that neither its inputs nor
 * shared prototypes change.
 */
import { expect, it } from 'vitest';
import { mergeDeep } from './mergeDeep';

it('merges nested records into a new one, replaces lists, and does not change its inputs', () => {
  // Expected below: `undefined` keeps the earlier `isOn`, `null` replaces a value, and both a
  // `null` input and a `null` list entry are left out.
  const inputs = [
    { colors: { red: '#f00', blue: '#00f' }, slots: [{ id: 1 }, { id: 2 }], isOn: true },
    { colors: { blue: '#009' }, slots: [null, { id: 3 }], isOn: undefined },
    null,
    { colors: { green: null } },
  ] as const;
  const before = structuredClone(inputs);
  const merged = mergeDeep(...inputs);
  expect(merged).toEqual({
    colors: { red: '#f00', blue: '#009', green: null },
    slots: [{ id: 3 }],
    isOn: true,
  });
  // Writing to the result shows whether it shares nested records with the inputs.
  Object.assign(merged.colors, { red: 'changed' });
  Object.assign(merged.slots[0], { id: 'changed' });
  expect(inputs).toEqual(before);
});

it('protects the prototypes of other objects from a loaded document', () => {
  // `JSON.parse` makes `__proto__` an ordinary own key, whereas an object literal would set the
  // prototype.
  const hostile = JSON.parse(
    '{"__proto__":{"isAdmin":true},"constructor":{"prototype":{"isAdmin":true}},"a":{"__proto__":{"isAdmin":true}}}',
  );
  const merged = mergeDeep({ a: {} }, hostile);
  expect(({} as { isAdmin?: boolean }).isAdmin).toBeUndefined();
  expect((merged.a as { isAdmin?: boolean }).isAdmin).toBeUndefined();
});
