/*
 * Checks loading and saving newsletters for shoppers in Bahrain. The first test covers addresses
 * that the service doesn't know yet, the second a shopper who also has newsletters from another
 * country. Both save a changed choice and read it back.
 */
import { expect, test } from 'vitest';
import { LocaleService } from '@/i18n/LocaleService';
import { startStore } from '@/testing/render';
import { answerWith, reword } from '@/testing/sandbox';
import { BLCustomerRepository } from '../broadleaf/BLCustomerRepository';
import { newsletters } from './newsletters';

// Three ways to say "none": a null list, an empty record and a 404. The status is left out where
// the response succeeds.
test.each<[string, object, status?: number]>([
  ['null for its list', { applications: null }],
  ['nothing in its record', {}],
  ['no record', {}, 404],
])('an address without newsletters, told by %s, can subscribe', async (_, answer, status) => {
  startStore();
  await LocaleService.setLocale({ country: 'bh' });
  // The address is matched in its encoded form, where "@" is "%40".
  answerWith('email=new%40', answer, status);
  const email = 'new@shopper.example';
  const shops = await newsletters.load(email);
  expect(shops.some(({ isSelected }) => isSelected)).toBe(false);
  const choice = shops.map((shop) => ({ ...shop, isSelected: shop.code === 'ZENTO' }));
  await newsletters.save(choice, email);
  expect(await newsletters.load(email)).toEqual(choice);
});

test.each(['applications', 'shops'])(
  'saving newsletters keeps those of other countries, in a list called "%s"',
  async (name) => {
    // Renames the list in the responses, so reading must not depend on one field name. For
    // "applications" the text stays the same.
    reword('"applications":', `"${name}":`);
    startStore();
    await LocaleService.setLocale({ country: 'bh' });
    const email = 'mona@shopper.example';
    const shops = ['zq-bh', 'zq-ae', 'tl-bh'];
    await BLCustomerRepository.updateSubscriptions({ email, language: 'english', applications: shops });
    const rows = await newsletters.load(email);
    // Three are stored but two are shown, since "zq-ae" has no row in this country.
    expect(rows.filter(({ isSelected }) => isSelected)).toHaveLength(2);

    const isZento = ({ subscriptionColumnName }: (typeof rows)[number]) => subscriptionColumnName === 'zq-bh';
    await newsletters.save(
      rows.map((row) => (isZento(row) ? { ...row, isSelected: false } : row)),
      email,
    );
    // "zq-bh" was switched off and "zq-ae" survived without a row. "tl-bh" comes back under its
    // current name, "nv-bh". Sorting makes the order irrelevant.
    expect((await BLCustomerRepository.getSubscriptions(email)).sort()).toEqual(['nv-bh', 'zq-ae']);
  },
);
