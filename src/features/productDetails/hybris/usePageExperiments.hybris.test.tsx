import { Text } from 'react-native';
import { expect, test, vi } from 'vitest';
import { ExperimentSelector } from '@/features/experiments/state/ExperimentSelector';
import { CommonActions } from '@/store/CommonActions';
import { allQuiet } from '@/testing/allQuiet';
import { renderScreen } from '@/testing/render';
import { sandbox } from '@/testing/sandbox';
import { usePageExperiments } from './usePageExperiments';

/** Some decisions depend on the shopper's group, others on their settings. */
const BY_GROUP = {
  uspOverviewCustomizedPDP: 'USP_PAYMENT_OVERVIEW_CUSTOMIZED_PDP',
  beTheFirstOneToReview: 'RATINGS_ON_PDP',
};
const BY_PAYLOAD = {
  pdpNumberPagination: 'PDP_NUMBER_PAGINATION',
  non_returnable_dropship: 'Non_Returnable_Dropship',
  mpProductRecommendationVariantB: 'MP_PRODUCT_RECOMMENDATION_VARIANTB',
};
/** Parts that are visible until they are hidden. */
const TAKEN_AWAY = {
  isAssemblyHidden: 'MP_PRODUCT_ASSEMBLY_INFO',
  isWalletPriceHidden: 'OvantiPayStripPDP',
};
/** True for everybody without the variant. */
const WITHOUT_VARIANT = 'areWaysToPayShown';
const [group, payload, away] = [BY_GROUP, BY_PAYLOAD, TAKEN_AWAY].map((slots) => Object.keys(slots));

function Page() {
  const isOn = usePageExperiments();
  const changed = Object.entries(isOn).filter(([, is]) => is);
  return <Text testID="changed">{changed.map(([name]) => name).join(' ')}</Text>;
}

async function changesWith(outcomes: Record<string, string>): Promise<string[]> {
  Object.assign(sandbox.shared.settingsOf('monetate').switches, outcomes);
  const { getByTestId, store } = await renderScreen(Page);
  const changed = () => getByTestId('changed').textContent!.split(' ').sort();
  // The rail "bought together" is shown to everybody until the engine decides otherwise.
  expect(changed()).toEqual(['isBoughtTogetherShown']);
  const decisions = () => ExperimentSelector.getABTestExperienceForPDP(store.getState());
  await vi.waitFor(() => expect(decisions()).not.toBeNull());
  await allQuiet();
  return changed();
}

test.each<[outcome: string, changed: string[]]>([
  ['absent', [WITHOUT_VARIANT]],
  ['visible', [...group, ...payload]],
  ['hidden', [...group, ...away]],
  ['control', [...payload, WITHOUT_VARIANT]],
])('experiments that are %s change %s', async (outcome, changed) => {
  const slots = Object.values({ ...BY_GROUP, ...BY_PAYLOAD, ...TAKEN_AWAY });
  const outcomes = Object.fromEntries(slots.map((slot) => [slot, outcome]));
  expect(await changesWith(outcomes)).toEqual([...changed, 'isBoughtTogetherShown'].sort());
});

test.each([
  ['B', [WITHOUT_VARIANT, 'boughtTogetherB']],
  ['C', [WITHOUT_VARIANT, 'boughtTogetherC', 'isBoughtTogetherShown']],
])('variant %s of “bought together” switches on %s', async (variant, changed) => {
  expect(await changesWith({ [`FrequentlyBoughtTogether_Variant${variant}`]: 'visible' })).toEqual(changed);
});

test('the next product opens at once in the design that was decided before', async () => {
  const { switches } = sandbox.shared.settingsOf('monetate');
  switches.PDP_NUMBER_PAGINATION = 'visible';
  const { store, unmount } = await renderScreen(Page);
  await vi.waitFor(() =>
    expect(ExperimentSelector.getABTestExperienceForPDP(store.getState())).not.toBeNull(),
  );
  unmount();
  store.dispatch(CommonActions.resetProductState());
  const { getByTestId } = await renderScreen(Page, { store });
  expect(getByTestId('changed').textContent).toContain('pdpNumberPagination');
});

test('after an answer without decisions, the next product asks again', async () => {
  const { switches } = sandbox.shared.settingsOf('monetate');
  Object.assign(switches, { answer: 'no responses', PDP_NUMBER_PAGINATION: 'visible' });
  const { store, getByTestId, unmount } = await renderScreen(Page);
  await vi.waitFor(() => expect(getByTestId('changed').textContent).toContain(WITHOUT_VARIANT));
  unmount();
  switches.answer = 'decisions';
  const next = await renderScreen(Page, { store });
  await vi.waitFor(() => expect(next.getByTestId('changed').textContent).toContain('pdpNumberPagination'));
});
