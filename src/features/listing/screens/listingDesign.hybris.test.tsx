/*
 * Checks how experiments, the kind of shopper and recommendations change the listing. Switches are
 * set and shoppers signed in before the screen is rendered, and the tests then read texts, events
 * or the back end's lists. The tests about recommendations share a helper that waits for the
 * experiment's answer and for the first rail.
 */
import { act, fireEvent, waitFor, within } from '@testing-library/react';
import { Text } from 'react-native';
import { expect, test, vi } from 'vitest';
import { quickAddSheet } from '@/features/cart/quickAdd/quickAddSheet';
import { ExperimentActions } from '@/features/experiments/state/ExperimentActions';
import { AuthService } from '@/features/session/services/AuthService';
import { NavigationService } from '@/navigation/NavigationService';
import { special } from '@/testing/catalogue';
import { getBackEndLists } from '@/testing/lists';
import { renderScreen, startStore } from '@/testing/render';
import { runAs } from '@/testing/runAs';
import { need, sandbox } from '@/testing/sandbox';
import { shoppers } from '@/testing/shoppers';
import { priceText } from '@/utils/priceText';
import { ProductSearchScreen } from './ProductSearchScreen';

// An empty sheet for all tests here: the quick-add buttons are there, but nothing opens over the
// listing.
quickAddSheet.provide(async () => ({ AddToBasketModal: () => null }));

test('the listing’s design follows the shopper’s experiments', async () => {
  runAs();
  // Merges into the existing switches, so those not named keep their values.
  Object.assign(sandbox.shared.settingsOf('monetate').switches, {
    PLPFilterLabelConfig: 'visible',
    PLPATCConfig: 'visible',
    plp_Header_Revamp: 'visible',
    showFiltersInPLP: 'visible',
    socialProof: '3 bought in 30 minutes',
  });
  const view = await renderScreen(ProductSearchScreen, {
    params: { searchCriteria: { facets: [{ key: 'manufacturerName.en', value: 'Ardessa' }] } },
    others: { refineRevamp: () => <Text>the new filters</Text> },
  });
  const bar = await view.findByTestId('sortFilterBar');
  // The text is that of the whole bar, so it also proves that nothing else is in it. The brand the
  // listing opens with makes the count 1.
  expect(bar.textContent).toBe('OrderRefine · 1');
  // The filter button must not appear a second time elsewhere on the screen.
  expect(view.getAllByTestId('btnFilter')).toHaveLength(1);
  expect((await view.findAllByTestId('txtSocialProof'))[0].textContent).toContain('3');
  expect((await view.findAllByTestId(/^quickAdd_/))[0].textContent).toBe('Add');
  await act(async () => void fireEvent.click(view.getByTestId('btnFilter')));
  await view.findByText('the new filters');
});

test('an employee sees the employee price in the listing', async () => {
  runAs();
  const store = startStore();
  const { email, password } = shoppers.employee;
  // Signing in comes before rendering, so the listing opens for the employee.
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
  const { name, colours, prices } = special.employeePrice;
  const params = { searchCriteria: { query: name.en, facets: [] } };
  const { findByTestId } = await renderScreen(ProductSearchScreen, { store, params });
  const tile = await findByTestId(`product_${colours[0].id}`);
  // The tile may be there before the employee price is, hence the wait on its text.
  await waitFor(() => expect(tile.textContent).toContain(priceText(prices.ae.employee)));
});

/**
 * Opens the women's category with recommendations switched on and returns the view together with
 * its first rail.
 */
async function openWithRail() {
  need('recommendations');
  runAs();
  sandbox.shared.settingsOf('monetate').switches.VUE_RECOMMENDATION = 'visible';
  const store = startStore();
  // Resolves when the experiment's callback runs. Rendering earlier could show the listing without
  // its rails.
  await new Promise<void>((callback) => {
    store.dispatch(ExperimentActions.getVueRecABTestData({ callback }));
  });
  const view = await renderScreen(ProductSearchScreen, {
    store,
    params: { searchCriteria: { categoryId: 'znwomen', facets: [] } },
    others: { productDetails: () => <Text>product</Text> },
  });
  const [rail] = await view.findAllByTestId(/^vueRail_/);
  return { ...view, rail };
}

test('a product pressed below a rail is reported with the id of that rail’s answer', async () => {
  const view = await openWithRail();
  const grid = within(view.getByTestId('productGrid'));
  // Tiles inside a rail match the same test id, so those with a rail among their ancestors are
  // dropped. What remains is a product of the listing itself.
  const [tile] = grid.getAllByTestId(/^product_/).filter((one) => !one.closest('[data-testid^="vueRail_"]'));
  await act(async () => void fireEvent.click(tile));
  // Collects the correlation id from each event that mentions the name. Text with
  // "correlationId":"a1" gives "a1", and an event without an id adds nothing.
  const idsOf = (name: string) =>
    sandbox.shared.events
      .map((event) => JSON.stringify(event))
      .filter((text) => text.includes(name))
      .flatMap((text) => /"correlationId":"([^"]+)"/.exec(text)?.[1] ?? []);
  await waitFor(() => expect(idsOf('recommendedProductView')).toHaveLength(1));
  // The pressed product must carry an id that an earlier view of a rail was reported with, not a
  // new one.
  expect(idsOf('recommendationView')).toContain(idsOf('recommendedProductView')[0]);
});

test('a guest can save a recommended product after signing in, even though the rails change', async () => {
  // Navigation is replaced, so no sign-in screen opens and the test can take the callback from the
  // call's arguments.
  const signIn = vi.spyOn(NavigationService, 'navigationToScreen').mockReturnValue(undefined);
  const { rail, findByTestId } = await openWithRail();
  fireEvent.click(within(rail).getAllByTestId('btnSaveToList')[0]);
  // The outcome callback travels in the params of the navigation. Calling it later plays the part
  // of the sign-in screen.
  const { onOutcome } = (signIn.mock.calls[0][1] as { params: { onOutcome: (outcome: string) => void } })
    .params;
  await act(async () => {
    await AuthService.enter(
      await AuthService.signInWithPassword(shoppers.layla.email, shoppers.layla.password),
    );
  });
  // Signing in replaces the rails. Waiting until the old one has left the page makes sure that the
  // callback runs after its tile is gone.
  await waitFor(() => expect(rail.isConnected).toBe(false));
  onOutcome('signed in');
  // Asks the back end anew on each call, and counts 0 while there is no list of that name.
  const gifts = () =>
    getBackEndLists(shoppers.layla).find(({ name }) => name === 'Gifts')?.entries.length ?? 0;
  // Read before the list is picked, so the check holds whatever the list contained already.
  const before = gifts();
  fireEvent.click(await within(await findByTestId('listPicker')).findByTestId('pickList_Gifts'));
  await waitFor(() => expect(gifts()).toBe(before + 1));
});
