/*
 * Takes the name of a search index apart into shop, country, kind, order and language. The pattern
 * only splits the name; shop, country and order are then looked up in their own lists, so a name
 * of the right form can still be refused.
 */
import { type ConceptCode, type CountryCode, countryCodes, isConceptCode } from '../../catalogue/concepts';
import type { Language } from '../../catalogue/types';
import { type Order, orders } from './engine';

export interface IndexName {
  shop: ConceptCode;
  country: CountryCode;
  kind: 'products' | 'categories' | 'suggestions';
  order: Order;
  language: Language;
}

/** Short names of countries that two indexes write differently. */
const countries: Record<string, CountryCode> = {
  ...Object.fromEntries(countryCodes.map((code) => [code, code])),
  uae: 'ae',
  kwt: 'kw',
};

const FORM =
  /^(?:prod|uat|dev)_(\w+?)_([a-z]+)_(?:(Product|Category)(?:_([a-z-]+))?|(?:Product_)?query_suggestions_(en|ar))$/;

/** "prod_uae_zento_Product_price-low-to-high"; undefined for an index that does not exist. */
export function readIndexName(name = ''): IndexName | undefined {
  // A name of another form leaves `land` and `shop` empty, and the check below refuses it.
  // Suggestion indexes carry no order and fall back to "relevance".
  const [, land = '', shop = '', kind, order = 'relevance', language = 'en'] = FORM.exec(name) ?? [];
  const country = countries[land];
  if (!country || !isConceptCode(shop) || !orders.includes(order as Order)) return undefined;
  return {
    shop,
    country,
    kind: kind === 'Product' ? 'products' : kind === 'Category' ? 'categories' : 'suggestions',
    order: order as Order,
    language: language as Language,
  };
}
