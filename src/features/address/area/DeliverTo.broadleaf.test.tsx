import { screen } from '@testing-library/react';
import { afterEach, expect, test } from 'vitest';
import { configuration } from '@/config/configuration';
import { ExperimentActions } from '@/features/experiments/state/ExperimentActions';
import { renderScreen, startStore } from '@/testing/render';
import { runAs } from '@/testing/runAs';
import { DeliverTo } from './DeliverTo';

afterEach(() => configuration.change({ isHideDeliverToAreaOnHome: false }));

test.each([
  ['zento', true],
  ['voltari', false],
])('the listings of %s name the delivery area: %s', async (concept, isShown) => {
  runAs({ concept });
  await renderScreen(() => <DeliverTo page="listing" />, { store: startStore() });
  expect(screen.queryByTestId('btnDeliveryArea') !== null).toBe(isShown);
  runAs();
});

test.each([
  { isHidden: false, isNewDesign: false, shown: 'locationBanner' },
  { isHidden: true, isNewDesign: false, shown: undefined },
  { isHidden: true, isNewDesign: true, shown: 'btnDeliveryArea' },
])('home shows $shown with %o', async ({ isHidden, isNewDesign, shown }) => {
  configuration.change({ isHideDeliverToAreaOnHome: isHidden });
  const store = startStore();
  store.dispatch(ExperimentActions.changeDesigns({ isTokenizedUIRevampEnabled: isNewDesign }));
  await renderScreen(() => <DeliverTo page="home" />, { store });
  const shownIds = ['locationBanner', 'btnDeliveryArea'].filter((id) => screen.queryByTestId(id));
  expect(shownIds[0]).toBe(shown);
});
