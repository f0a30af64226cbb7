import { LocaleService } from '@/i18n/LocaleService';
import { mergeDeep } from '@/utils/mergeDeep';
import { getConceptName, isDebugBuild } from '../build';
import type { Configuration } from '../configuration';
import type { CountryCode } from '../countries';
import { frozen } from '../frozen';
import { homeCountryOf, sellsIn } from '../whereSold';
import { commonConfig } from './commonConfig';
import { prodConfig, uatConfig } from './presetTables';

/** The built-in configuration of a country, as a new record, so that merging changes no preset. */
export function getFallbackData(country: string, isUat: boolean): Configuration {
  const concept = getConceptName();
  const served = sellsIn(concept, country) ? (country as CountryCode) : homeCountryOf(concept);
  const table = isUat ? uatConfig : prodConfig;
  return mergeDeep(commonConfig, table[served]?.[concept]);
}

let lastDocument: { place: string; document: Configuration } | undefined;

/** The configuration until a remote one has been merged. Built once for each country. */
export function getConfigFromLocalFiles(): Configuration {
  const { country } = LocaleService.current();
  const place = getConceptName() + country;
  if (lastDocument?.place !== place) {
    lastDocument = { place, document: frozen(getFallbackData(country, isDebugBuild())) };
  }
  return lastDocument.document;
}
