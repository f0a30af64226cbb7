import { ConfigHelper } from '@/config/ConfigHelper';
import { type ConceptCode, SHOPS } from '@/config/countries';
import { sellsIn } from '@/config/whereSold';
import { CONCEPT_NAMES } from '@/utils/conceptNames';

/** The group's shops that send news in this country, by the short name of their application: "nv-bh". */
export function newsletterShops(): { concept: string; application: string }[] {
  const country = ConfigHelper.getCountryCode();
  return (Object.keys(SHOPS) as ConceptCode[])
    .filter((concept) => sellsIn(concept, country))
    .map((concept) => ({ concept, application: `${CONCEPT_NAMES[concept].brand}-${country}` }));
}
