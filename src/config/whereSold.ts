import { isHybris } from '@/root';
import { type ConceptCode, type CountryCode, SHOPS } from './countries';

/** Voltari has no shop in the Hybris root, and India none in the Broadleaf root. */
const isServed = (concept: string, country: string): boolean =>
  isHybris ? concept !== 'voltari' : country !== 'in';

/** Shops that aren't offered to new shoppers. Who has chosen such a country in another brand's app keeps it. */
const NOT_OFFERED: Partial<Record<ConceptCode, CountryCode[]>> = {
  ombrin: ['bh', 'kw', 'in'],
  fennick: isHybris ? ['sa', 'bh', 'kw'] : ['bh', 'kw'],
  korvi: isHybris ? [] : ['qa'],
};

/** Countries in which this root's back end sells the concept; none for an unknown concept. */
export const countriesOf = (concept: string): CountryCode[] =>
  ((SHOPS as Partial<Record<string, readonly CountryCode[]>>)[concept] ?? []).filter((country) =>
    isServed(concept, country),
  );

export const sellsIn = (concept: string, country: string): boolean =>
  countriesOf(concept).some((code) => code === country);

/** Countries that the country picker offers. */
export const offeredIn = (concept: ConceptCode): CountryCode[] =>
  countriesOf(concept).filter((country) => !NOT_OFFERED[concept]?.includes(country));

/** The country until one is chosen. */
export const homeCountryOf = (concept: ConceptCode): CountryCode => offeredIn(concept)[0] ?? 'ae';
