/*
 * Checks that a second request for "shoes" outdates the first, while the one for "bags" stays
 * current.
 */
import { expect, it } from 'vitest';
import { latestOnly } from './latestOnly';

it('tells the newest request of each key, in whatever order the answers come', () => {
  const begin = latestOnly();
  const first = begin('shoes');
  const other = begin('bags');
  const second = begin('shoes');
  expect([second(), first(), other()]).toEqual([true, false, true]);
});
