import { expect, test } from 'vitest';
import type { CountryCode } from '@/config/countries';
import { LocaleService } from '@/i18n/LocaleService';
import { imageNamed } from './Images';
import { logoFor } from './logoFor';

test.each<[concept: string, CountryCode, 'en' | 'ar', name: string, prefix?: 'ovantiPay_']>([
  ['TILLO', 'bh', 'ar', 'nuvellaAR'],
  ['tillo', 'ae', 'ar', 'tilloAR'],
  ['ombrin', 'in', 'ar', 'ombrinIN'],
  ['zento', 'ae', 'en', 'ovantiPay_zentoEN', 'ovantiPay_'],
  ['tillo', 'bh', 'en', 'ovantiPay_nuvellaEN', 'ovantiPay_'],
  ['ombrin', 'in', 'en', 'ombrinIN', 'ovantiPay_'],
])('the logo of %s in %s (%s) is %s', async (concept, country, language, name, prefix) => {
  await LocaleService.setLocale({ country, language });
  expect(logoFor(concept, prefix)).toBeDefined();
  expect(logoFor(concept, prefix)).toEqual(imageNamed(name));
});
