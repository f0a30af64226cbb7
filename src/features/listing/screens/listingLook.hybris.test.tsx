import { act, fireEvent } from '@testing-library/react';
import { Text } from 'react-native';
import { expect, test } from 'vitest';
import { quickAddSheet } from '@/features/cart/quickAdd/quickAddSheet';
import { RouteNames } from '@/navigation/RouteNames';
import { renderScreen } from '@/testing/render';
import { runAs } from '@/testing/runAs';
import { sandbox } from '@/testing/sandbox';
import { ProductSearchScreen } from './ProductSearchScreen';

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
  expect(bar.textContent).toBe('OrderRefine · 1');
  expect(view.getAllByTestId('btnFilter')).toHaveLength(1);
  expect((await view.findAllByTestId('txtSocialProof'))[0].textContent).toContain('3');
  expect((await view.findAllByTestId(/^quickAdd_/))[0].textContent).toBe('Add');
  await act(async () => void fireEvent.click(view.getByTestId('btnFilter')));
  await view.findByText('the new filters');
});
