import { waitFor } from '@testing-library/react';
import { beforeEach, expect, test } from 'vitest';
import type { AppStore } from '@/app/store/createStore';
import { I18nService } from '@/i18n/I18nService';
import { isHybris } from '@/root';
import { special } from '@/testing/catalogue';
import { liveNearStore } from '@/testing/liveNearStore';
import { startStore } from '@/testing/render';
import { sandbox } from '@/testing/sandbox';
import type { FfsRequest } from '../services/FfsService';
import { FfsActions } from './FfsActions';
import { FfsSelector } from './FfsSelector';

const { storeFulfilled, largeItem, soldOut } = special;
const skuOf = ({ colours }: typeof largeItem) => colours[0].skus[0].sku;
const codes = [storeFulfilled, largeItem, soldOut].map(skuOf);
const request = (
  isHybris ? { areaCode: 'DXB01', lines: [{ products: codes }] } : { data: [{ refId: '', skuCodes: codes }] }
) as FfsRequest;

let store: AppStore;

beforeEach(async () => {
  await I18nService.init();
  store = startStore();
  await liveNearStore();
});

const told = (action: typeof FfsActions.fetchCartFfsData) =>
  new Promise<{ status: boolean }>((callback) => store.dispatch(action({ ...request, callback })));

test('the page keeps every line, the basket only what can be sent', async () => {
  await told(FfsActions.fetchFFSPdpLable);
  await told(FfsActions.fetchCartFfsData);
  const lines = FfsSelector.getFFSlable(store.getState());
  expect(lines.map(({ lineId, availability }) => [lineId, availability])).toEqual([
    [codes[0], true],
    [codes[1], false],
    [codes[2], false],
  ]);
  const inBasket = FfsSelector.getCartFfsProductIds(store.getState());
  expect(inBasket.map(({ lineId }) => lineId)).toEqual([codes[0]]);

  sandbox.shared.settingsOf(isHybris ? 'commerce' : 'broadleaf').failure = 'error';
  expect(await told(FfsActions.fetchCartFfsData)).toMatchObject({ status: false });
  expect(FfsSelector.getCartFfsProductIds(store.getState())).toEqual([]);
  expect(FfsSelector.getFFSlable(store.getState())).toBe(lines);
});

test.skipIf(isHybris)('without a store of the shopper nobody is asked', async () => {
  await liveNearStore('');
  const before = sandbox.shared.requests.length;
  expect(await told(FfsActions.fetchFFSPdpLable)).toMatchObject({ status: false });
  expect(sandbox.shared.requests).toHaveLength(before);
});

test.runIf(isHybris)('a product without a promise clears the one before', async () => {
  store.dispatch(FfsActions.ffsPdpDeliveryPromise({ areaCode: 'DXB01', productCode: codes[0] }));
  const promise = () => FfsSelector.getPdpDeliveryPromiseGuestUser(store.getState());
  await waitFor(() => expect(promise()).toMatchObject({ deliveryEstimateMessage: expect.any(String) }));
  store.dispatch(FfsActions.ffsPdpDeliveryPromiseSuccess(null));
  expect(promise()).toBeNull();
});
