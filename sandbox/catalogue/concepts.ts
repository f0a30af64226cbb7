/** The store brands of the group and the countries they sell in. */
import { type ConceptCode, type CountryCode, SHOPS } from '../../src/config/countries';
import { countries } from './countries';
import type { Text } from './types';

export type { ConceptCode, CountryCode };

export const countryCodes = Object.keys(countries) as CountryCode[];

export interface Concept {
  code: ConceptCode;
  name: Text;
  /** Starts category codes and the Hybris codes of products. */
  prefix: string;
  colour: string;
  countries: readonly CountryCode[];
}

type Row = [prefix: string, en: string, ar: string, colour: string];

const rows: Record<ConceptCode, Row> = {
  zento: ['zn', 'Zento', 'زينتو', '#303ab2'],
  pellan: ['pw', 'Pellan', 'بيلان', '#1a8145'],
  dovrin: ['dv', 'Dovrin', 'دوفرين', '#28686d'],
  tillo: ['tl', 'Tillo', 'تيلو', '#7435b7'],
  razzel: ['rz', 'Razzel', 'رازل', '#0b0c0f'],
  korvi: ['kv', 'Korvi', 'كورفي', '#c23831'],
  nuvella: ['nv', 'Nuvella', 'نوفيلا', '#c4618b'],
  voltari: ['vt', 'Voltari', 'فولتاري', '#be371d'],
  ombrin: ['ob', 'Ombrin', 'أومبرين', '#8e2a5b'],
  fennick: ['fk', 'Fennick', 'فينيك', '#c2611b'],
};

export const conceptCodes = Object.keys(rows) as ConceptCode[];

export const isConceptCode = (code: string): code is ConceptCode => Object.hasOwn(rows, code);

const conceptOf = (code: ConceptCode): Concept => {
  const [prefix, en, ar, colour] = rows[code];
  return { code, prefix, name: { en, ar }, colour, countries: SHOPS[code] };
};

export const concepts = Object.fromEntries(conceptCodes.map((code) => [code, conceptOf(code)])) as Record<
  ConceptCode,
  Concept
>;
