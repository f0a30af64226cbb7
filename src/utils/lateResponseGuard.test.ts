/*
 * Checks that a newer request outdates the earlier one with the same key and leaves other keys
 * alone.
 */
import { expect, it } from 'vitest';
import { lateResponseGuard } from './lateResponseGuard';

it('tells the newest request of each key, in whatever order the answers come', () => {
  const ignoreEarlier = lateResponseGuard();
  const first = ignoreEarlier('shoes');
  const other = ignoreEarlier('bags');
  const second = ignoreEarlier('shoes');
  expect([second(), first(), other()]).toEqual([true, false, true]);
});
