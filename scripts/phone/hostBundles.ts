import type { CountryCode } from '../../src/config/countries';
import { BUNDLE_OF_COUNTRY } from '../../src/platform/bundleOfCountry';
import type { Handset } from './Handset';

export type Root = 'hybris' | 'broadleaf';

const COUNTRY = { android: 'country_opted', ios: 'user_selected_country_code' };
const REFUSED = 'refusedCountry';

/** Chooses the bundle as docs/host.md tells a host to, at each start. `first` runs until a country is chosen. */
export function chooseBundle({ os, store }: Pick<Handset, 'os' | 'store'>, group: string, first: Root): Root {
  const country = store(group).get(COUNTRY[os]);
  if (!country) return first;
  const notes = store('host');
  if (notes.get(REFUSED) !== country) notes.delete(REFUSED);
  return notes.get(REFUSED) === country ? 'broadleaf' : BUNDLE_OF_COUNTRY[country as CountryCode];
}

/** Notes a country that the Hybris back end refuses. */
export const refuse = ({ store }: Pick<Handset, 'store'>, country: string): void =>
  void store('host').set(REFUSED, country);
