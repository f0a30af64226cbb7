/*
 * Runs the store calls of UserRepository against the sandbox as a signed-in shopper. The test
 * starts with no default store, picks a store of one brand, and reads the list again after a
 * refused and an accepted choice.
 */
import { beforeEach, expect, test } from 'vitest';
import { I18nService } from '@/i18n/I18nService';
import { startStore } from '@/testing/render';
import { shoppers } from '@/testing/shoppers';
import { AuthService } from '../services/AuthService';
import { UserRepository } from '../services/UserRepository';

beforeEach(async () => {
  await I18nService.init();
  startStore();
  await AuthService.enter(
    await AuthService.signInWithPassword(shoppers.layla.email, shoppers.layla.password),
  );
});

test('each brand has its own default store, which must be one of its stores in the country', async () => {
  const defaultStores = async () => {
    const { customerdefaultPOSList } = await UserRepository.getClickAndCollectStores<{
      customerdefaultPOSList: { concept: { code: string }; defaultPOS?: { name: string } }[];
    }>();
    // The list also holds brands without a default store, which are dropped here.
    return customerdefaultPOSList.filter(({ defaultPOS }) => defaultPOS);
  };
  expect(await defaultStores()).toEqual([]);

  const params = { conceptCode: 'DOVRIN' };
  const { pointOfServicess } = await UserRepository.getPOSPerConcept<{
    pointOfServicess: { name: string }[];
  }>({ params });
  const [{ name }] = pointOfServicess;
  const choose = (conceptCode: string) =>
    UserRepository.updateDefaultPOS({ data: { conceptCode, name, customerContact: {} } });
  // The store was listed for DOVRIN, so ZENTO must refuse it. The last check finds DOVRIN alone,
  // which shows that the refused choice left nothing behind.
  await expect(choose('ZENTO')).rejects.toThrow();
  await choose('DOVRIN');
  expect(await defaultStores()).toMatchObject([{ concept: { code: 'DOVRIN' }, defaultPOS: { name } }]);
});
