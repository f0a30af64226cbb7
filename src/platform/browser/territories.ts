import { browserStore } from './browserStore';

/** Countries of the Broadleaf root. The others belong to the Hybris root. */
const broadleafTerritories = ['bh', 'kw', 'eg', 'om'];

/** A back end that refused a country: the other root takes over until another country is chosen. */
export const refusedCountry = {
  get: (concept?: string) => browserStore('host', concept).get('refusedCountry'),
  set: (country: string) => browserStore('host').set('refusedCountry', country),
};

export function rootFor(concept: string, country: string): 'hybris' | 'broadleaf' {
  if (concept === 'voltari') return 'broadleaf';
  const home = broadleafTerritories.includes(country) ? 'broadleaf' : 'hybris';
  if (refusedCountry.get(concept) !== country) return home;
  return home === 'hybris' ? 'broadleaf' : 'hybris';
}
