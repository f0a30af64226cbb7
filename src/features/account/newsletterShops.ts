import { ConfigHelper } from '@/config/ConfigHelper';
import { conceptServerSupportCountry, sellsIn } from '@/config/countries';

/** The group's shops that send news in this country, by their application there. */
export function newsletterShops(): { concept: string; application: string }[] {
  const country = ConfigHelper.getCountryCode();
  return Object.values(conceptServerSupportCountry)
    .flatMap((concepts) => Object.keys(concepts))
    .filter((concept) => sellsIn(concept, country))
    .map((concept) => ({ concept, application: `${concept}-${country}` }));
}
