import { expect, test } from 'vitest';
import { LocaleService } from '@/i18n/LocaleService';
import { startStore } from '@/testing/render';
import { reword } from '@/testing/sandbox';
import { BLCustomerRepository } from '../broadleaf/BLCustomerRepository';
import { newsletters } from './newsletters';

test.each(['applications', 'shops'])(
  'saving newsletters keeps those of other countries, in a list called "%s"',
  async (name) => {
    reword('"applications":', `"${name}":`);
    startStore();
    await LocaleService.setLocale({ country: 'bh' });
    const email = 'mona@shopper.example';
    const shops = ['zq-bh', 'zq-ae', 'tl-bh'];
    await BLCustomerRepository.updateSubscriptions({ email, language: 'english', applications: shops });
    const { conceptSubscriptions } = await newsletters.load(email);
    const rows = conceptSubscriptions.map(({ isSelected, concept }) => ({
      isSelected,
      subscriptionColumnName: concept!.subscriptionColumnName,
    }));
    expect(rows.filter(({ isSelected }) => isSelected)).toHaveLength(2);

    const isZento = ({ subscriptionColumnName }: (typeof rows)[number]) => subscriptionColumnName === 'zq-bh';
    await newsletters.save(
      rows.map((row) => (isZento(row) ? { ...row, isSelected: false } : row)),
      email,
    );
    expect((await BLCustomerRepository.getSubscriptions(email)).applications.sort()).toEqual([
      'nv-bh',
      'zq-ae',
    ]);
  },
);
