import { expect, test } from 'vitest';
import { countLaunch } from '@/features/account/onboarding/launchCount';
import { markTierTourIfDue } from './markTierTourIfDue';

test('a member gets the tour once for each new tier, and not at the first two launches', async () => {
  const seen = [];
  for (const tier of ['GOLD', 'GOLD', 'GOLD', 'GOLD', 'PLATINUM', 'GOLD']) {
    await countLaunch();
    seen.push(await markTierTourIfDue(tier));
  }
  expect(seen).toEqual([false, false, true, false, true, true]);
});
