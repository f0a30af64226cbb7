/*
 * Signs a shopper in, lets one action run against the repositories or services, and reads the
 * stored flag afterwards. Actions that change the shopper's data must set it, and a mere read must
 * not.
 */
import { expect, test } from 'vitest';
import { BLCustomerRepository } from '@/features/account/broadleaf/BLCustomerRepository';
import { addToBasket } from '@/features/cart/services/addToBasket';
import { listedOf } from '@/features/favourites/models/Listed';
import { listCore } from '@/features/favourites/services/listCore';
import { customerId } from '@/features/session/broadleaf/customerId';
import { AuthService } from '@/features/session/services/AuthService';
import { credentials } from '@/storage/credentials';
import { allQuiet } from '@/testing/allQuiet';
import { articleFor } from '@/testing/articleFor';
import { special } from '@/testing/catalogue';
import { phone } from '@/testing/phone';
import { shoppers } from '@/testing/shoppers';

const [{ id, skus }] = special.standard.colours;
const [{ sku }] = skus;
const addresses = () => BLCustomerRepository.listCustomerAddresses(customerId());

test.each([
  [
    'a deleted address',
    async () => {
      // This id is the address's and hides the outer one of the colour. Without any address the
      // destructuring throws, so the case can't pass without a deletion.
      const [{ id }] = (await addresses()).content ?? [];
      await BLCustomerRepository.deleteCustomerAddress(customerId(), String(id));
    },
    true,
  ],
  [
    'a changed profile',
    async () => {
      // The profile is written back just as it was read: the call itself sets the flag, whether or
      // not a value differs.
      await BLCustomerRepository.updateCustomer(await BLCustomerRepository.getCustomer(customerId()));
    },
    true,
  ],
  [
    'a favourite',
    () => listCore.setFavourite(listedOf({ id, productId: special.standard.id, sku }), true),
    true,
  ],
  [
    'several added products',
    async () => {
      const article = await articleFor(sku, 1);
      // Checked here so that a failed addition is not mistaken for a missing flag.
      expect(await addToBasket([article, article])).toMatchObject({ result: 'added' });
    },
    true,
  ],
  ['a mere look at the addresses', addresses, false],
])('the host app reads the shopper’s state again after %s', async (_, act, isMarked) => {
  const { email, password } = shoppers.kuwaiti;
  await phone.begin();
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
  // Work that the sign-in started must end before the flag is cleared, or a late write could set
  // it again.
  await allQuiet();
  await credentials.set('appStateChanged', '');
  await act();
  // The flag is written beside the call, so the action may finish before it is stored.
  await allQuiet();
  expect(await credentials.get('appStateChanged')).toBe(isMarked ? 'true' : null);
});
