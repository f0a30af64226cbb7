/*
 * Calls `isTourDue` six times, as each call counts a launch itself, and expects true at the third.
 */
import { expect, test } from 'vitest';
import { isTourDue } from './isTourDue';

test('the tour comes with the third launch, and never again', async () => {
  const launches: boolean[] = [];
  for (let launch = 0; launch < 6; launch += 1) launches.push(await isTourDue());
  expect(launches).toEqual([false, false, true, false, false, false]);
});
