import { beforeEach, expect, test, vi } from 'vitest';
import { configuration } from '@/config/configuration';
import { isHybris } from '@/root';
import { startStore } from '@/testing/render';
import { sandbox } from '@/testing/sandbox';
import { Pages } from '../vocabulary';
import { RecommendationActions } from './RecommendationActions';
import { RecommendationSelector } from './RecommendationSelector';

let store: ReturnType<typeof startStore>;
const engine = () => sandbox.shared.settingsOf('monetate');
beforeEach(() => {
  configuration.change({ isVueEnabled: true });
  store = startStore();
});

type Answer = 'absent' | 'control' | 'visible' | 'hidden' | 'failing';
const ANSWERS: Answer[] = ['absent', 'control', 'visible', 'hidden', 'failing'];
const HEARS_STATUS = (isAnswered: boolean) =>
  isAnswered ? { status: true, message: 'success' } : { status: false, message: expect.any(String) };

const abTestData = { pageType: Pages.HOME };
const price = { visible: true, slotNodeId: 'FilterRevampPrice_VariantB' };
const noPrice = { visible: false, slotNodeId: '' };

/** What each selector says after the five answers, each of which follows the one before. */
const rows = [
  [
    'fetchCategoryNavRevampExperience',
    'CATEGORY_NAV_REVAMP',
    'getCategoryNavRevampExperience',
    [false, true, true, false, false],
  ],
  [
    'fetchFilterRevampExperience',
    'FilterRevampPrice_VariantB',
    'getFilterRevampPriceExperience',
    [noPrice, price, price, price, noPrice],
  ],
  [
    'fetchFilterRevampExperience',
    'TABS_FOR_RAILS',
    'getTabsForRailExperience',
    [false, true, true, true, false],
  ],
  [
    'getVueRecABTestData',
    'VUE_RECOMMENDATION',
    'isVueRecommendationEnabled',
    [false, true, true, false, false],
  ],
] as const;

test.each(rows)('%s asks about %s, %s tells', async (request, slot, selector, expected) => {
  const told: unknown[] = [];
  for (const answer of ANSWERS) {
    engine().failure = answer === 'failing' ? 'error' : 'none';
    if (answer !== 'failing') engine().switches[slot] = answer;
    const callback = vi.fn();
    const payload = request === 'getVueRecABTestData' ? { callback } : { abTestData, callback };
    store.dispatch(RecommendationActions[request](payload));
    await vi.waitFor(() => expect(callback).toHaveBeenCalled());
    const heard = request === 'getVueRecABTestData' ? '' : HEARS_STATUS(answer !== 'failing');
    expect(callback.mock.calls, answer).toEqual([[heard]]);
    told.push(RecommendationSelector[selector](store.getState()));
  }
  expect(told).toEqual(expected);
});

test('a look that is off in the configuration stays off whatever the engine says', async () => {
  configuration.change({ isVueEnabled: false });
  engine().switches.VUE_RECOMMENDATION = 'visible';
  await new Promise((callback) => store.dispatch(RecommendationActions.getVueRecABTestData({ callback })));
  expect(RecommendationSelector.isVueRecommendationEnabled(store.getState())).toBe(false);
});

test('each root asks only what it has an experience for', async () => {
  engine().switches.signIn_UI_ComponentReorder = 'visible';
  const callback = vi.fn();
  store.dispatch(RecommendationActions.getSigninOtpCheckoutFlow({ pageID: 'MyAccount', callback }));
  await new Promise((resolve) => setTimeout(resolve, 30));
  expect(callback).toHaveBeenCalledTimes(isHybris ? 0 : 1);
  expect(RecommendationSelector.signInUIComponentReorder(store.getState())).toBe(!isHybris);
});
