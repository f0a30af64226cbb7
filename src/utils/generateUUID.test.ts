/*
 * Checks a hundred generated ids for repeats and for the layout of a version 4 UUID.
 */
import { expect, it } from 'vitest';
import { generateUUID } from './generateUUID';

it('makes a new UUID each time', () => {
  const ids = Array.from({ length: 100 }, generateUUID);
  expect(new Set(ids).size).toBe(100);
  for (const id of ids)
    expect(id).toMatch(/^[\da-f]{8}-[\da-f]{4}-4[\da-f]{3}-[89ab][\da-f]{3}-[\da-f]{12}$/);
});
