import { beforeEach, expect, test, vi } from 'vitest';
import { configuration } from '@/config/configuration';
import { readModel } from '@/models/model';
import { searchEngines } from '@/navigation/links/searchEngines';
import { appRoot, isHybris } from '@/root';
import { allQuiet } from '@/testing/allQuiet';
import { startStore } from '@/testing/render';
import { need, sandbox } from '@/testing/sandbox';
import { MonetateResponse } from '../models/MonetateResponse';
import { ABTestSlotNode } from '../vocabulary';
import { ExperimentActions } from './ExperimentActions';
import { ExperimentSelector } from './ExperimentSelector';
import type { Experience } from './experience';
import { type ExperienceName, experienceRows } from './experienceTable';
import { readDecisionsFor } from './experienceWorkers';

let store: ReturnType<typeof startStore>;
const engine = () => sandbox.shared.settingsOf('monetate');
beforeEach(() => {
  need('experiments');
  configuration.change({ isVueEnabled: true });
  store = startStore();
});

type Answer = 'absent' | 'control' | 'hidden' | 'visible' | 'failing';
const ANSWERS: Answer[] = ['absent', 'control', 'hidden', 'visible', 'failing'];

const requestedRows = experienceRows.filter(({ request, root = appRoot }) => request && root === appRoot);

/** The search engine's choices lie in `searchEngines`, all others in the store. */
const decisionOf = (name: string): unknown =>
  name in searchEngines
    ? searchEngines[name as keyof typeof searchEngines]
    : ExperimentSelector[name as 'listingOffer'](store.getState());

/** Lets the engine answer the same for all experiences, and requests each. Every callback must run once. */
async function askAll(answer: Answer): Promise<void> {
  engine().failure = answer === 'failing' ? 'error' : 'none';
  if (answer !== 'failing')
    for (const slot of Object.values(ABTestSlotNode)) engine().switches[slot] = answer;
  for (const request of new Set(requestedRows.map((row) => row.request as 'getVueRecABTestData'))) {
    const callback = vi.fn();
    store.dispatch(ExperimentActions[request]({ callback }));
    await vi.waitFor(() => expect(callback, request).toHaveBeenCalledTimes(1));
  }
}

/** Whether the experience is on after each of these answers. */
const usualStates = ({ off, keepsOnFailure }: Experience) =>
  off === true ? 'on on off on on' : keepsOnFailure ? 'off on off on on' : 'off on off on off';

/** The states of experiences that follow neither rule. */
const EXCEPTIONS: Partial<Record<ExperienceName, string>> = {
  listingOffer: 'off off off on on',
  isBestSellerButtonShown: 'off on on on on',
  // Settings: the answer "hidden" does not switch them off.
  plpAddToBasketButton: 'off on on on on',
  plpFilterLabels: 'off on on on on',
  plpProductName: 'off on on on on',
  checkoutButton: 'off on on on off',
  submitButton: 'off on on on off',
  submitCashButton: 'off on on on off',
  buyNowButton: 'off on on on off',
  buyNowCashButton: 'off on on on off',
  // The control group does not have them.
  plpHeaderRevamp: 'off off on on on',
  plpNewFilter: 'off off on on off',
  getAddressBanner: 'off off off on off',
  // Once on, these stay on until a failure.
  getFilterRevampPriceExperience: 'off on on on off',
  getTabsForRailExperience: 'off on on on off',
};

test('every experience follows the engine, and does what its row says when the engine fails', async () => {
  const statesByName = Object.fromEntries(requestedRows.map(({ name }) => [name, [] as string[]]));
  for (const answer of ANSWERS) {
    await askAll(answer);
    for (const [name, states] of Object.entries(statesByName)) {
      const value: unknown = decisionOf(name);
      const isOn = Object(value).visible ?? Boolean(value);
      states.push(isOn ? 'on' : 'off');
    }
  }
  for (const row of requestedRows) {
    expect(statesByName[row.name].join(' '), row.name).toBe(EXCEPTIONS[row.name] ?? usualStates(row));
  }
});

test('an empty answer does not change the search engine, but switching the experiments off does', async () => {
  const [name, request] = isHybris
    ? (['isBloomreachMapper', 'fetchBloomreachMapperABTestExperience'] as const)
    : (['isBloomreachSearch', 'fetchBloomreachABTestExperience'] as const);
  const isOn = async () => {
    await new Promise<void>((callback) => store.dispatch(ExperimentActions[request]({ callback })));
    return searchEngines[name];
  };
  engine().switches[isHybris ? 'BLOOMREACH_MAPPER' : 'BLOOMREACH'] = 'visible';
  expect(await isOn()).toBe(true);
  engine().switches.answer = 'no responses';
  expect(await isOn()).toBe(true);
  engine().failure = 'empty';
  expect(await isOn()).toBe(true);
  configuration.change({ monetate: { isMonetateEnabled: 'false' } });
  expect(await isOn()).toBe(false);
});

test('an experience that is off in the configuration stays off, whatever the engine answers', async () => {
  configuration.change({ isVueEnabled: false });
  engine().switches.VUE_RECOMMENDATION = 'visible';
  await new Promise<void>((callback) => store.dispatch(ExperimentActions.getVueRecABTestData({ callback })));
  expect(ExperimentSelector.isVueRecommendationEnabled(store.getState())).toBe(false);
});

test('each root requests only the experiences that it has', async () => {
  engine().switches.signIn_UI_ComponentReorder = 'visible';
  const callback = vi.fn();
  store.dispatch(
    ExperimentActions.getSigninOtpCheckoutFlow({ abTestData: { pageType: 'MyAccount' }, callback }),
  );
  await allQuiet();
  expect(callback).toHaveBeenCalledTimes(isHybris ? 0 : 1);
  expect(ExperimentSelector.signInUIComponentReorder(store.getState())).toBe(!isHybris);
});

test('a decision applies whatever its page type, unless its slot is on several pages', () => {
  const app_actions = [
    { slotNodeId: ABTestSlotNode.upSellABTesting, pageType: 'CART', visible: true },
    { slotNodeId: ABTestSlotNode.TabbyBasket, visible: true },
    { slotNodeId: ABTestSlotNode.CTA_Button, pageType: 'BASKET', metadata: [{ text: 'Pay' }] },
    { slotNodeId: ABTestSlotNode.CheckoutNow, pageType: 'basketPage', metadata: ['On', { text: 'On' }] },
  ];
  const answer = readModel(MonetateResponse, { actions: [{ json: { app_actions } }] });
  const names = ['isUpsellOffered', 'isTabbyInBasket', 'submitButton', 'checkoutButton'] as const;
  expect(readDecisionsFor(answer, names)).toEqual({
    isUpsellOffered: true,
    isTabbyInBasket: true,
    submitButton: null,
    checkoutButton: { text: 'On' },
  });
});

test('an engine that writes the name of a variant as a number decides about the listing all the same', () => {
  const actions = [
    { impressionReporting: [{ variant_label: 'plp_Header_Revamp_Variant_B' }] },
    { impressionReporting: [{ experience_label: 'Offers', variant_label: 2 }] },
  ];
  const answer = readModel(MonetateResponse, { actions });
  expect(readDecisionsFor(answer, ['plpHeaderRevamp'])).toEqual({
    plpHeaderRevamp: 'plp_Header_Revamp_Variant_B',
  });
});
