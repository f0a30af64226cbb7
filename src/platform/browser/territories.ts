import type { CountryCode } from '@/config/countries';
import { BUNDLE_OF_COUNTRY } from '../bundleOfCountry';
import { browserStore } from './browserStore';

/** A back end that refused a country: the other root takes over until another country is chosen. */
export const refusedCountry = {
  get: (concept?: string) => browserStore('host', concept).get('refusedCountry'),
  set: (country: string) => browserStore('host').set('refusedCountry', country),
};

export function rootFor(concept: string, country: string): 'hybris' | 'broadleaf' {
  if (concept === 'voltari') return 'broadleaf';
  const home = BUNDLE_OF_COUNTRY[country as CountryCode] ?? 'hybris';
  if (refusedCountry.get(concept) !== country) return home;
  return home === 'hybris' ? 'broadleaf' : 'hybris';
}
