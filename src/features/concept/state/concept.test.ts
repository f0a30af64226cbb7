import { expect, test, vi } from 'vitest';
import { I18nService } from '@/i18n/I18nService';
import { isHybris } from '@/root';
import { startStore } from '@/testing/render';
import { sandbox } from '@/testing/sandbox';
import { ShippingChargeDetails } from '../models/DeliveryData';
import { ConceptActions } from './ConceptActions';
import { ConceptSelectors } from './ConceptSelectors';

test('the loaded delivery facts stay when a later request fails', async () => {
  await I18nService.init();
  const store = startStore();
  store.dispatch(ConceptActions.getDeliveryAndReturn());
  await vi.waitFor(() => expect(ConceptSelectors.getDeliveryAndReturn(store.getState())).not.toBeNull());
  const facts = ConceptSelectors.getDeliveryAndReturn(store.getState());
  expect(facts?.shippingChargeDetails.map(({ value }) => value)).toEqual(['AED\u00a015', 'Free', 'Free']);

  sandbox.shared.settingsOf(isHybris ? 'commerce' : 'broadleaf').failure = 'error';
  store.dispatch(ConceptActions.getDeliveryAndReturn());
  await vi.waitFor(() => expect(store.getState().concept.error.delivery).toBeTruthy());
  expect(ConceptSelectors.getDeliveryAndReturn(store.getState())).toBe(facts);
});

test.runIf(isHybris)('the concept list loads beside the delivery facts', async () => {
  const store = startStore();
  store.dispatch(ConceptActions.getConcepts());
  store.dispatch(ConceptActions.getDeliveryAndReturn());
  await vi.waitFor(() => {
    expect(ConceptSelectors.getConcepts(store.getState())?.concepts).toContain('pellan');
    expect(ConceptSelectors.getDeliveryAndReturn(store.getState())).not.toBeNull();
  });
});

test('a charge that begins with a number has the currency, on the side that the language wants', async () => {
  const read = () => ['10', '10 days', 'Free'].map((value) => new ShippingChargeDetails({ value }).value);
  await I18nService.init();
  expect(read()).toEqual(['AED\u00a010', 'AED\u00a010 days', 'Free']);
  await I18nService.changeLanguage();
  expect(read()).toEqual(['10\u00a0د.إ', '10 days\u00a0د.إ', 'Free']);
});
