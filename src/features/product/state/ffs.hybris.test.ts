import { expect, test } from 'vitest';
import { I18nService } from '@/i18n/I18nService';
import { special } from '@/testing/catalogue';
import { liveNearStore } from '@/testing/liveNearStore';
import { startStore } from '@/testing/render';
import { sandbox } from '@/testing/sandbox';
import { FfsActions } from './FfsActions';
import { FfsSelector } from './FfsSelector';

test('the basket keeps what a store nearby can send, and nothing once nobody tells', async () => {
  await I18nService.init();
  const store = startStore();
  await liveNearStore();
  const { storeFulfilled, largeItem, soldOut } = special;
  const products = [storeFulfilled, largeItem, soldOut].map(({ colours }) => colours[0].skus[0].sku);
  const ask = () =>
    new Promise((callback) =>
      store.dispatch(
        FfsActions.fetchCartFfsData({ areaCode: 'DXB01', lines: [{ products }], callback } as never),
      ),
    );
  const found = () => FfsSelector.getCartFfsProductIds(store.getState()).map(({ lineId }) => lineId);
  expect(await ask()).toMatchObject({ status: true });
  expect(found()).toEqual([products[0]]);
  sandbox.shared.settingsOf('commerce').failure = 'error';
  expect(await ask()).toMatchObject({ status: false });
  expect(found()).toEqual([]);
});
