/*
 * Checks what the app makes of the engine's decisions and what it reports back. The sandbox's
 * switches choose the engine's outcome and are set before the first request. Since dispatching
 * doesn't wait for the answer, each test waits for quiet, a callback or the analytics events
 * before it looks.
 */
import { beforeEach, expect, test } from 'vitest';
import { allQuiet } from '@/testing/allQuiet';
import { special } from '@/testing/catalogue';
import { waitForKitEvents } from '@/testing/kits';
import { startStore } from '@/testing/render';
import { need, sandbox } from '@/testing/sandbox';
import { bodiesTo } from '@/testing/shop';
import { ExperimentActions } from '../state/ExperimentActions';
import { RailActions } from '../state/RailActions';
import { RailSelector } from '../state/RailSelector';
import { Pages } from '../vocabulary';
import { MonetateService } from './MonetateService';

beforeEach(() => need('experiments'));

const cartEntry = {
  baseProductPK: special.standard.id,
  code: special.standard.colours[0].id,
  currencyISO: 'AED',
  quantity: 1,
  unitPrice: 59,
};

// The last row has an empty basket: there is no rail even though the engine would offer 25
// products.
test.each([
  ['25 products', [{ cartEntry }], 25],
  ['control', [{ cartEntry }], undefined],
  ['absent', [{ cartEntry }], undefined],
  ['25 products', [], undefined],
])(
  'when the engine answers "%s", the upsell rail for the basket %j has %s products',
  async (rail, entries, count) => {
    const { dispatch, getState } = startStore();
    sandbox.shared.settingsOf('monetate').switches['rail rec_upsell'] = rail;
    dispatch(RailActions.getUpsellRecommendationRail(entries, 10, 'cart'));
    await allQuiet();
    // Undefined means that the store has no rail at all, not one without products.
    expect(RailSelector.upsellRecommendation(getState())?.products.length).toBe(count);
  },
);

test.each([
  ['visible', 1],
  ['absent', 0],
])('the engine is told of a shopper with the other search engine (%s) %i times', async (outcome, times) => {
  const { dispatch } = startStore();
  sandbox.shared.settingsOf('monetate').switches.BLOOMREACH = outcome;
  // Collecting starts before the first request, so that no report is missed.
  const bodies = bodiesTo('/decide/') as { events: { impressionIds?: string[] }[] }[];
  await new Promise<void>((callback) => {
    dispatch(ExperimentActions.fetchBloomreachABTestExperience({ pageName: Pages.HOME, callback }));
  });
  await MonetateService.genericCallPageExperience({ pageID: Pages.HOME });
  // The first page request reports the impression and clears its id, so the second has nothing
  // left to report. That is why one is expected, not two.
  await MonetateService.genericCallPageExperience({ pageID: Pages.HOME });
  const impressions = bodies.flatMap(({ events }) => events).filter(({ impressionIds }) => impressionIds);
  expect(impressions).toEqual(
    Array(times).fill({
      eventType: 'monetate:record:Impressions',
      impressionIds: [expect.stringMatching(/^3\.\d+$/)],
    }),
  );
});

// The control group is reported as well, under the variant "Control"; only an absent experiment
// sends nothing.
test.each([
  ['visible', ['SkipShipping_Variant_B']],
  ['control', ['Control']],
  ['absent', []],
])(
  'the experiment that skips the delivery step (%s) is reported with its variant',
  async (outcome, variants) => {
    const { dispatch } = startStore();
    const label = 'SkipShipping';
    sandbox.shared.settingsOf('monetate').switches[label] = outcome;
    await new Promise<void>((callback) =>
      dispatch(ExperimentActions.fetchSkipShippingExperience({ callback })),
    );
    // Other events may reach the same kit, so only those that mention the experiment's label are
    // compared.
    const events = (await waitForKitEvents('GoogleAnalytics')).filter((facts) =>
      JSON.stringify(facts).includes(label),
    );
    expect(events).toEqual(
      variants.map((Variant) => ['Monetate', { Variant, Monetate_experience_label: label }]),
    );
  },
);
