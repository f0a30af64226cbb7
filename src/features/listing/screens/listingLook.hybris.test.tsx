/*
 * Checks the listing's look under a set of experiment switches, and the link between
 * recommendations and a pressed product. Switches are set before rendering, because the screen is
 * expected to follow them from the start. The second test also waits for the experiment's answer
 * in the store that it hands to the screen, then compares ids across the recorded events.
 */
import { act, fireEvent, waitFor, within } from '@testing-library/react';
import { Text } from 'react-native';
import { expect, test } from 'vitest';
import { quickAddSheet } from '@/features/cart/quickAdd/quickAddSheet';
import { RecommendationActions } from '@/features/experiments/state/RecommendationActions';
import { RouteNames } from '@/navigation/RouteNames';
import { renderScreen, startStore } from '@/testing/render';
import { runAs } from '@/testing/runAs';
import { sandbox } from '@/testing/sandbox';
import { IVueEventNames } from '@/utils/AppConstants';
import { ProductSearchScreen } from './ProductSearchScreen';

// Renders nothing, so quick add stays without a visible sheet.
quickAddSheet.provide(async () => ({ AddToBasketModal: () => null }));

test('the listing looks as the shopper’s experiments say', async () => {
  runAs();
  Object.assign(sandbox.shared.settingsOf('monetate').switches, {
    PLPFilterLabelConfig: 'visible',
    PLPATCConfig: 'visible',
    plp_Header_Revamp: 'visible',
    showFiltersInPLP: 'visible',
    socialProof: '3 bought in 30 minutes',
  });
  const view = await renderScreen(ProductSearchScreen, {
    params: { searchCriteria: { facets: [{ key: 'manufacturerName.en', value: 'Ardessa' }] } },
    others: { [RouteNames.searchRefineRevamp]: () => <Text>the new filters</Text> },
  });
  const bar = await view.findByTestId('sortFilterBar');
  // One brand is active from the start, which gives the 1 behind the label.
  expect(bar.textContent).toBe('OrderRefine · 1');
  expect(view.getAllByTestId('btnFilter')).toHaveLength(1);
  expect((await view.findAllByTestId('txtSocialProof'))[0].textContent).toContain('3');
  expect((await view.findAllByTestId(/^quickAdd_/))[0].textContent).toBe('Add');
  // The route for the new filters is a plain text here, so finding that text proves where the
  // button leads.
  await act(async () => void fireEvent.click(view.getByTestId('btnFilter')));
  await view.findByText('the new filters');
});

test('a product that is pressed below recommended ones is told with the answer that brought them', async () => {
  runAs();
  sandbox.shared.settingsOf('monetate').switches.VUE_RECOMMENDATION = 'visible';
  const store = startStore();
  // Holds the test until the answer has come, since the listing needs it when it opens.
  await new Promise<void>((callback) => {
    store.dispatch(RecommendationActions.getVueRecABTestData({ callback }));
  });
  const view = await renderScreen(ProductSearchScreen, {
    store,
    params: { searchCriteria: { categoryId: 'znwomen', facets: [] } },
    others: { [RouteNames.productDetails]: () => <Text>product</Text> },
  });
  // The rails must be on the page before the press, because their answer supplies the id that is
  // checked.
  await view.findAllByTestId(/^vueRail_/);
  const grid = within(view.getByTestId('productGrid'));
  // Rails sit among the grid's tiles and use the same test ids. Leaving out tiles within a rail
  // yields an ordinary product.
  const [tile] = grid.getAllByTestId(/^product_/).filter((one) => !one.closest('[data-testid^="vueRail_"]'));
  await act(async () => void fireEvent.click(tile));
  // Events are searched as text, so the id is found at any depth. Those without one are skipped.
  const idsOf = (name: string) =>
    sandbox.shared.events
      .map((event) => JSON.stringify(event))
      .filter((text) => text.includes(name))
      .flatMap((text) => /"correlationId":"([^"]+)"/.exec(text)?.[1] ?? []);
  // Exactly one report for the press, and its id must be among those of the rails that were
  // viewed.
  await waitFor(() => expect(idsOf(IVueEventNames.recommendedProductView)).toHaveLength(1));
  expect(idsOf(IVueEventNames.recommendationView)).toContain(idsOf(IVueEventNames.recommendedProductView)[0]);
});
