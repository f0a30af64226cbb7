import { expect, test } from 'vitest';
import { countLaunch } from '@/features/account/onboarding/launchCount';
import { markTierTourIfDue } from './markTierTourIfDue';

test('a member gets the tour once for each new tier, and not at the first two launches', async () => {
  const results = [];
  for (const tier of ['GOLD', 'GOLD', 'GOLD', 'GOLD', 'PLATINUM', 'GOLD']) {
    await countLaunch();
    results.push(await markTierTourIfDue(tier));
  }
  expect(results).toEqual([false, false, true, false, true, true]);
});
