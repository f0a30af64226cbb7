import { beforeEach, expect, test } from 'vitest';
import { AuthService } from '@/features/session/services/AuthService';
import { isHybris } from '@/root';
import { phone } from '@/testing/phone';
import { need } from '@/testing/sandbox';
import { shoppers } from '@/testing/shoppers';
import { ReceiptService } from './ReceiptService';

const signIn = async ({ email, password }: typeof shoppers.layla) =>
  AuthService.enter(await AuthService.signInWithPassword(email, password));

beforeEach(() => phone.begin());

test('purchases in stores can be read by page and by brand, each with its receipt', async () => {
  await signIn(shoppers.layla);
  const { items, totalHits } = await ReceiptService.getPage(0, '');
  expect(totalHits).toBe(23);
  expect((await ReceiptService.getPage(2, '')).items).toHaveLength(3);

  const [{ concept }] = items;
  const ofBrand = (await ReceiptService.getPage(0, concept)).items;
  expect(new Set(ofBrand.map((each) => each.concept))).toEqual(new Set([concept]));

  const returned = items.find(({ isReturn }) => isReturn)!;
  expect(await ReceiptService.getReceipt(returned.orderNumber)).toEqual(returned);
  await expect(ReceiptService.getReceipt('0')).rejects.toThrow();
});

test.runIf(isHybris)('the brands to filter by are those of the shopper’s purchases', async () => {
  need('storeBrands');
  await signIn(shoppers.layla);
  expect(await ReceiptService.getBrands()).toContainEqual({ name: 'Zento', value: 'zento' });
});

test('without a loyalty card there are no purchases in stores', async () => {
  await signIn(shoppers.unlinked);
  expect(await ReceiptService.getPage(0, '')).toMatchObject({ items: [], totalHits: 0 });
});
