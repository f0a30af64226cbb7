/*
 * Signs a shopper in and checks that choices add up and that a refused one leaves no trace. Both
 * tests save by way of `subscribe`, which loads the rows first and sends them all back.
 */
import { beforeEach, expect, test } from 'vitest';
import { AuthService } from '@/features/session/services/AuthService';
import { phone } from '@/testing/phone';
import { answerWith } from '@/testing/sandbox';
import { shoppers } from '@/testing/shoppers';
import { newsletters } from './newsletters';

const { email, password } = shoppers.layla;
const load = () => newsletters.load(email);

/** Saves the page with one more choice, as it is shown. */
async function subscribe(code: string): Promise<void> {
  const shops = await load();
  // The list is saved whole, so earlier choices have to be sent again along with the new one.
  await newsletters.save(
    shops.map((shop) => ({ ...shop, isSelected: shop.isSelected || shop.code === code })),
    email,
  );
}

beforeEach(async () => {
  await phone.begin();
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
});

test('a second choice keeps the first one, which the service may show only later', async () => {
  const chosenShops = async () =>
    (await load()).filter(({ isSelected }) => isSelected).map(({ code }) => code);
  const before = await chosenShops();
  await subscribe('DOVRIN');
  await subscribe('TILLO');
  // The set allows for a shopper who had one of the two already.
  expect((await chosenShops()).sort()).toEqual([...new Set([...before, 'DOVRIN', 'TILLO'])].sort());
});

test('a choice that is refused by a successful response isn’t shown', async () => {
  const shops = await load();
  const stopRefusing = answerWith('"language"', { subscriptionResult: false });
  await expect(subscribe('DOVRIN')).rejects.toThrow();
  // The false answer has to go before the list is loaded again, so that only the app's own notes
  // could show the refused choice.
  stopRefusing();
  expect(await load()).toEqual(shops);
});
