import { expect, test } from 'vitest';
import { ExperimentActions } from '@/features/experiments/state/ExperimentActions';
import { SearchProduct } from '@/models/SearchProduct';
import { waitForKitEvents } from '@/testing/kits';
import { renderScreen, startStore, useTestParams } from '@/testing/render';
import { useProductPress } from './useProductPress';

const timer = { showTimer: true, timerStartTime: Date.now() - 1000, timerEndTime: Date.now() + 60_000 };
let press: ReturnType<typeof useProductPress>;

function Listing() {
  const { saleCategory } = useTestParams<{ saleCategory?: string }>();
  press = useProductPress({ timer, flashSaleTitle: 'Flash sale', saleCategory });
  return null;
}

test.each([
  ['the department it was opened from', 'Department - Women', 'Department - Women'],
  ['the home page if the department is unknown', undefined, 'home_page'],
])('a press on an almost sold-out sale product is reported for %s', async (_, saleCategory, event) => {
  const store = startStore();
  store.dispatch(ExperimentActions.setExperiences({ isSaleBarShown: true }));
  await renderScreen(Listing, { store, params: { saleCategory }, others: { productDetails: () => null } });
  press(new SearchProduct({ flashSaleData: { initialQty: 3, remainingQty: 1 } }), 0);
  expect(await waitForKitEvents('TagManager')).toContainEqual([
    expect.objectContaining({ event, eventLabel: 'Flash sale' }),
  ]);
});
