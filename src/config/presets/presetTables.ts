import type { Configuration } from '../configuration';
import { type ConceptCode, type CountryCode, SHOPS } from '../countries';
import { countriesOf } from '../whereSold';
import type { Environment } from './conceptSettings';
import { documentOf } from './documents';

type Table = Partial<Record<CountryCode, Record<string, Configuration>>>;

/** A document is built when it is first read, because a start needs only one of them. */
function tableOf(environment: Environment): Table {
  const table: Table = {};
  for (const concept of Object.keys(SHOPS) as ConceptCode[]) {
    for (const country of countriesOf(concept)) {
      let document: Configuration | undefined;
      table[country] ??= {};
      Object.defineProperty(table[country], concept, {
        enumerable: true,
        get: () => (document ??= documentOf(concept, country, environment)),
      });
    }
  }
  return table;
}

/** Built-in documents by country and concept, for each of the two environments. */
export const prodConfig = tableOf('prod');
export const uatConfig = tableOf('uat');
