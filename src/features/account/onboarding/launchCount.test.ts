/*
 * Counts four launches and asks about the tour twice after each, since asking must not move the
 * count. The quiet launches stay over from the third on.
 */
import { expect, test } from 'vitest';
import { areQuietLaunchesOver, countLaunch, isTourDue } from './launchCount';

test('the tour is due at the third launch only, however often that is checked', async () => {
  const launches = [];
  for (let launch = 1; launch <= 4; launch += 1) {
    await countLaunch();
    launches.push([await isTourDue(), await isTourDue(), await areQuietLaunchesOver()]);
  }
  expect(launches).toEqual([
    [false, false, false],
    [false, false, false],
    [true, true, true],
    [false, false, true],
  ]);
});
