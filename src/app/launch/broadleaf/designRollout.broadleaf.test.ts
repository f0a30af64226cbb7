/*
 * Checks how a stored design decision and a fresh answer of the experiment engine work together.
 * `steer` sets the engine's answer, and `look` plays one start, noting the design after the
 * restoring and again after the request. Calls of `look` within a test build on each other,
 * because what one start stores is restored by the next.
 */
import { expect, test } from 'vitest';
import { configuration } from '@/config/configuration';
import { ExperimentSelector } from '@/features/experiments/state/ExperimentSelector';
import { startStore } from '@/testing/render';
import { runAs } from '@/testing/runAs';
import { sandbox } from '@/testing/sandbox';
import { designTokens } from '@/theme/tokens/designToken';
import { tokenSet } from '@/theme/tokens/tokenSets';
import { requestDesigns, restoreDesigns } from './designRollout';

const SLOT = 'ZentoRevampedUIDesignRollout';
/**
 * Without a second argument the delay goes back to 0.
 */
const steer = (outcome: string, delay = 0) => {
  const engine = sandbox.shared.settingsOf('monetate');
  engine.switches[SLOT] = outcome;
  engine.delay = delay;
};

/**
 * Each call makes a new store, so what is known before the request can only come from
 * `restoreDesigns`. The state is read anew for both results.
 */
async function look(): Promise<{ atStart: boolean; after: boolean }> {
  const store = startStore();
  const isOn = () => ExperimentSelector.getUIRevampDesignRollout(store.getState());
  const stored = await restoreDesigns();
  const atStart = isOn();
  await requestDesigns(stored);
  return { atStart, after: isOn() };
}

// The 'visible' of the second start takes effect only after its request. The third start therefore
// begins with the new design, until 'hidden' turns it off.
test('the new design follows the engine’s decision, and the next start begins with the last one', async () => {
  steer('control');
  expect(await look()).toEqual({ atStart: false, after: false });
  steer('visible');
  expect(await look()).toEqual({ atStart: false, after: true });
  steer('hidden');
  expect(await look()).toEqual({ atStart: true, after: false });
});

// The new design decides first. When it is off, an absent product page switch gives
// `tl_theme_legacy` and a hidden one gives `legacy`. While the engine fails, the two 'visible'
// settings have no effect.
test('Tillo’s colours and fonts follow its new design, or else the design of its product page', async () => {
  runAs({ concept: 'tillo' });
  const tokens = async (outcome: string, productPage: string) => {
    steer(outcome);
    sandbox.shared.settingsOf('monetate').switches.PDP_REVAMP = productPage;
    await look();
    return designTokens();
  };
  expect(await tokens('visible', 'absent')).toEqual(tokenSet('tl_theme', 'en'));
  expect(await tokens('hidden', 'absent')).toEqual(tokenSet('tl_theme_legacy', 'en'));
  expect(await tokens('hidden', 'hidden')).toEqual(tokenSet('legacy', 'en'));
  sandbox.shared.settingsOf('monetate').failure = 'error';
  expect(await tokens('visible', 'visible')).toEqual(tokenSet('legacy', 'en'));
});

// Unlike 'hidden', an empty answer isn't a decision, so the design of the start before remains.
test('an empty answer from the engine keeps the design', async () => {
  steer('visible');
  await look();
  sandbox.shared.settingsOf('monetate').failure = 'empty';
  expect(await look()).toEqual({ atStart: true, after: true });
});

// The engine needs 200 ms but only 20 are allowed, so its 'visible' comes too late for this start.
test('an answer after the timeout changes nothing', async () => {
  configuration.use({ zentoRevampUIRolloutTimeout: 20 });
  steer('visible', 200);
  expect(await look()).toEqual({ atStart: false, after: false });
});
