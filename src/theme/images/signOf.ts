import { LocaleService } from '@/i18n/LocaleService';
import { imageNamed } from './Images';
import type { Picture } from './Picture';

/** The sign of a concept where the shopper is, if it ships with the app. */
export function signOf(concept = '', prefix = ''): Picture | undefined {
  const { country, language } = LocaleService.current();
  const code = concept.toLowerCase();
  if (!code) return undefined;
  if (country === 'in' && code === 'ombrin') return imageNamed('ombrinIN');
  // Tillo's shops in Bahrain go by the name of Nuvella.
  const brand = country === 'bh' && code === 'tillo' ? 'nuvella' : code;
  return imageNamed(prefix + brand + language.toUpperCase());
}
