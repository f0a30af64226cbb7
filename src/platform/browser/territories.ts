import { browserStore } from './browserStore';

/** Countries of the Hybris root. The others belong to the Broadleaf root. */
const HYBRIS_TERRITORIES = ['ae', 'sa', 'qa', 'in'];
export const territories = ['ae', 'bh', 'in', 'kw', 'sa', 'qa', 'eg', 'om'];

export const broadleafTerritories = territories.filter((code) => !HYBRIS_TERRITORIES.includes(code));

/** A back end that refused a country: the other root takes over until another country is chosen. */
export const refusedCountry = {
  get: (concept?: string) => browserStore('host', concept).get('refusedCountry'),
  set: (country: string) => browserStore('host').set('refusedCountry', country),
};

export function rootFor(concept: string, country: string): 'hybris' | 'broadleaf' {
  if (concept === 'voltari') return 'broadleaf';
  const home = HYBRIS_TERRITORIES.includes(country) ? 'hybris' : 'broadleaf';
  if (refusedCountry.get(concept) !== country) return home;
  return home === 'hybris' ? 'broadleaf' : 'hybris';
}
