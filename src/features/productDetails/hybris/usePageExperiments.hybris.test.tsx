import { Text } from 'react-native';
import { expect, test, vi } from 'vitest';
import { RecommendationSelector } from '@/features/experiments/state/RecommendationSelector';
import { renderScreen } from '@/testing/render';
import { sandbox } from '@/testing/sandbox';
import { usePageExperiments } from './usePageExperiments';

const CHANGES = {
  uspOverviewCustomizedPDP: 'USP_PAYMENT_OVERVIEW_CUSTOMIZED_PDP',
  pdpNumberPagination: 'PDP_NUMBER_PAGINATION',
  non_returnable_dropship: 'Non_Returnable_Dropship',
};

function Page() {
  const isOn = usePageExperiments();
  const changed = Object.entries(isOn).filter(([, is]) => is);
  return <Text testID="changed">{changed.map(([name]) => name).join(' ')}</Text>;
}

test.each<[outcome: string, changed: (keyof typeof CHANGES)[]]>([
  ['absent', []],
  ['visible', ['uspOverviewCustomizedPDP', 'pdpNumberPagination', 'non_returnable_dropship']],
  // Some follow the group that the shopper is in, others what was written for it.
  ['hidden', ['uspOverviewCustomizedPDP']],
  ['control', ['pdpNumberPagination', 'non_returnable_dropship']],
])('experiments that are %s change: %s', async (outcome, changed) => {
  const engine = sandbox.shared.settingsOf('monetate');
  for (const slot of Object.values(CHANGES)) engine.switches[slot] = outcome;
  const { getByTestId, store } = await renderScreen(Page);
  expect(getByTestId('changed').textContent).toBe('');
  const decided = () => RecommendationSelector.getABTestExperienceForPDP(store.getState());
  await vi.waitFor(() => expect(decided()).not.toBeNull());
  await vi.waitFor(() => expect(getByTestId('changed').textContent).toBe(changed.join(' ')));
});
