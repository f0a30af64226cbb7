import { beforeEach, expect, test } from 'vitest';
import { AuthService } from '@/features/session/services/AuthService';
import { I18nService } from '@/i18n/I18nService';
import { startStore } from '@/testing/render';
import { shoppers } from '@/testing/shoppers';
import { defaultStores } from './defaultStores';

beforeEach(async () => {
  await I18nService.init();
  startStore();
  await AuthService.enter(
    await AuthService.signInWithPassword(shoppers.layla.email, shoppers.layla.password),
  );
});

test('each brand has its own default store, which must be one of its stores in the country', async () => {
  const listStores = async () => (await defaultStores.fetch()).filter(({ defaultPOS }) => defaultPOS.name);
  expect(await listStores()).toEqual([]);

  const [store] = (await defaultStores.fetchOffered('DOVRIN')).pointOfServicess;
  const collector = { customerName: '', mobileNumber: '', email: '' };
  const choose = (conceptCode: string) => defaultStores.save(collector, store, conceptCode);
  await expect(choose('ZENTO')).rejects.toThrow();
  await choose('DOVRIN');
  const { name } = store;
  expect(await listStores()).toMatchObject([{ concept: { code: 'DOVRIN' }, defaultPOS: { name } }]);
});
