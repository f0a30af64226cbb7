import type { ConceptCode } from '@/config/countries';
import { LocaleService } from '@/i18n/LocaleService';
import { type ImageName, imageNamed } from './Images';
import type { Picture } from './Picture';

/** A concept's logo for the shopper's country and language, if it ships with the app. */
export function logoFor(concept = '', prefix: '' | 'ovantiPay_' = ''): Picture | undefined {
  const { country, language } = LocaleService.current();
  const code = concept.toLowerCase() as ConceptCode;
  if (!code) return undefined;
  if (country === 'in' && code === 'ombrin') return imageNamed('ombrinIN');
  // Tillo's shops in Bahrain are called Nuvella.
  const brand = country === 'bh' && code === 'tillo' ? 'nuvella' : code;
  const name: ImageName = `${prefix}${brand}${language === 'ar' ? 'AR' : 'EN'}`;
  return imageNamed(name);
}
