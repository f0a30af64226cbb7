import { expect, test } from 'vitest';
import { LocaleService } from '@/i18n/LocaleService';
import { startStore } from '@/testing/render';
import { BLCustomerRepository } from '../broadleaf/BLCustomerRepository';
import { newsletters } from './newsletters';

test('saving newsletters keeps those of shops in other countries', async () => {
  startStore();
  await LocaleService.setLocale({ country: 'bh' });
  const email = 'mona@shopper.example';
  const shops = ['zq-bh', 'zq-ae', 'tl-bh'];
  await BLCustomerRepository.updateSubscriptions({ email, language: 'english', applications: shops });
  const { conceptSubscriptions } = await newsletters.load(email);
  const shown = conceptSubscriptions.map(({ isSelected, concept }) => ({
    isSelected,
    subscriptionColumnName: concept!.subscriptionColumnName,
  }));
  expect(shown.filter(({ isSelected }) => isSelected)).toHaveLength(2);

  const isZento = ({ subscriptionColumnName }: (typeof shown)[number]) => subscriptionColumnName === 'zq-bh';
  await newsletters.save(
    shown.map((row) => (isZento(row) ? { ...row, isSelected: false } : row)),
    email,
  );
  expect((await BLCustomerRepository.getSubscriptions(email)).applications.sort()).toEqual([
    'nv-bh',
    'zq-ae',
  ]);
});
