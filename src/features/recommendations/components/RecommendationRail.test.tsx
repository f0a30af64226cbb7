/*
 * Renders a whole rail against a real store and checks its filter by type, its reports and its
 * heading. Experiments are switched on only after the first render, which shows that a visible
 * rail reacts to them. The helper show does this for the tests about the filter and returns the
 * spy for opened products.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { ProductRecommendations } from '@/features/experiments/models/ProductRecommendations';
import { RecommendationsService } from '@/features/experiments/services/RecommendationsService';
import { ExperimentActions } from '@/features/experiments/state/ExperimentActions';
import { readModel } from '@/models/model';
import { getKitCalls } from '@/testing/kits';
import { renderScreen, startStore } from '@/testing/render';
import { RecommendationRail } from './RecommendationRail';

/**
 * Each type makes one product whose code and name carry its position: the third is "Thing 2".
 */
const railOf = (...types: string[]) => {
  const products = types.map((typeEn, at) => ({ code: `${at}`, sku: `${at}`, name: `Thing ${at}`, typeEn }));
  // An actionId of 0 or more is needed, since other rails send the engine no report per product.
  return readModel(ProductRecommendations, { products, actionId: 7, experienceId: 8 });
};
/**
 * Names in the order drawn; an empty array when there are none, where getAllByText would throw.
 */
const names = () => screen.queryAllByText(/^Thing/).map(({ textContent }) => textContent);

async function show(rail: ProductRecommendations) {
  const store = startStore();
  const openProduct = vi.fn();
  await renderScreen(
    () => <RecommendationRail rail={rail} events={{ listType: 'pdp_reco' }} onProductPress={openProduct} />,
    {
      store,
    },
  );
  // Without the experiment there is no filter, so a later "All" must come from the dispatch below.
  expect(screen.queryByText('All')).toBeNull();
  act(() => {
    store.dispatch(ExperimentActions.setExperiences({ getTabsForRailExperience: true }));
  });
  return openProduct;
}

test('a rail that is already shown gets a filter by type, and reports a product’s place in the whole rail', async () => {
  const reportPress = vi.spyOn(RecommendationsService.engine, 'sendEndcapClicks');
  const openProduct = await show(railOf('Mug', 'null', 'Vase'));
  expect(names()).toHaveLength(3);
  // A product typed "null" is listed but gets no tab of its own.
  expect(screen.queryByText('null')).toBeNull();
  fireEvent.click(screen.getByText('Vase'));
  expect(names()).toEqual(['Thing 2']);
  fireEvent.click(screen.getByText('Thing 2'));
  // "Thing 2" is now the only tile, yet its index is 2, its place among all three.
  expect(openProduct).toHaveBeenCalledWith(expect.objectContaining({ name: 'Thing 2' }), 2);
  // The engine gets the same place counted from zero, with just the pressed product.
  expect(reportPress.mock.calls).toMatchObject([[{ startRange: 2, products: [{ code: '2' }] }]]);
  // Analytics counts from one, so index 2 arrives as "3". It is awaited because the event may come
  // later than the press.
  await vi.waitFor(() =>
    expect(getKitCalls('GoogleAnalytics').map(({ facts }) => facts)).toContainEqual([
      'select_reco',
      expect.objectContaining({ item_id: '2', index: '3', reco_page: 'pdp_reco' }),
    ]),
  );
  fireEvent.click(screen.getByText('All'));
  expect(names()).toHaveLength(3);
});

test('editors can try out another heading', async () => {
  const store = startStore();
  // The list type and the template together choose the slot CartYouMayLike, whose text replaces
  // the rail's own title below.
  const rail = Object.assign(railOf('Mug'), { title: 'You may like', template: 'YOU_MAY_ALSO_LIKE' });
  const events = { listType: 'cart_reco' };
  await renderScreen(() => <RecommendationRail rail={rail} events={events} onProductPress={vi.fn()} />, {
    store,
  });
  expect(screen.getByText('You may like')).toBeTruthy();
  act(() => {
    store.dispatch(
      ExperimentActions.setExperiences({ railTitles: { CartYouMayLike: { text: 'Something more?' } } }),
    );
  });
  expect(screen.getByText('Something more?')).toBeTruthy();
});

test('a rail with products of one type has no filter', async () => {
  await show(railOf('Mug', 'Mug'));
  expect(names()).toHaveLength(2);
  expect(screen.queryByText('All')).toBeNull();
});
