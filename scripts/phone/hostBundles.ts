import type { Handset } from './Handset';

export type Root = 'hybris' | 'broadleaf';

/** Countries that the Broadleaf bundle serves. */
const TERRITORIES = ['bh', 'kw', 'eg', 'om'];

const COUNTRY = { android: 'country_opted', ios: 'user_selected_country_code' };
const REFUSED = 'refusedCountry';

/** Chooses the bundle as docs/host.md tells a host to, at each start. `first` runs until a country is chosen. */
export function chooseBundle({ os, store }: Pick<Handset, 'os' | 'store'>, group: string, first: Root): Root {
  const country = store(group).get(COUNTRY[os]);
  if (!country) return first;
  const notes = store('host');
  if (notes.get(REFUSED) !== country) notes.delete(REFUSED);
  return [...TERRITORIES, notes.get(REFUSED)].includes(country) ? 'broadleaf' : 'hybris';
}

/** Notes a country that the Hybris back end refuses. */
export const refuse = ({ store }: Pick<Handset, 'store'>, country: string): void =>
  void store('host').set(REFUSED, country);
