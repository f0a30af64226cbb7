/** The store brands of the group and the countries they sell in. */
import type { Text } from './types';

export const countryCodes = ['ae', 'sa', 'kw', 'bh', 'om', 'qa', 'eg', 'in'] as const;
export type CountryCode = (typeof countryCodes)[number];

export interface Concept {
  code: ConceptCode;
  name: Text;
  /** Starts category codes and the Hybris codes of products. */
  prefix: string;
  colour: string;
  countries: CountryCode[];
}

type Row = [prefix: string, en: string, ar: string, colour: string, countries: string];

const rows = {
  zento: ['zn', 'Zento', 'زينتو', '#303ab2', 'ae bh kw sa qa eg om'],
  pellan: ['pw', 'Pellan', 'بيلان', '#1a8145', 'ae bh kw sa qa om'],
  dovrin: ['dv', 'Dovrin', 'دوفرين', '#28686d', 'ae bh kw sa qa eg om'],
  tillo: ['tl', 'Tillo', 'تيلو', '#7435b7', 'ae kw sa'],
  razzel: ['rz', 'Razzel', 'رازل', '#0b0c0f', 'ae bh kw sa'],
  korvi: ['kv', 'Korvi', 'كورفي', '#c23831', 'ae bh sa qa'],
  nuvella: ['nv', 'Nuvella', 'نوفيلا', '#c4618b', 'bh'],
  voltari: ['vt', 'Voltari', 'فولتاري', '#be371d', 'ae om'],
  ombrin: ['ob', 'Ombrin', 'أومبرين', '#8e2a5b', 'ae bh kw sa in'],
  fennick: ['fk', 'Fennick', 'فينيك', '#c2611b', 'ae bh kw sa'],
} satisfies Record<string, Row>;

export type ConceptCode = keyof typeof rows;

export const conceptCodes = Object.keys(rows) as ConceptCode[];

export const isConceptCode = (code: string): code is ConceptCode => Object.hasOwn(rows, code);

export const concepts = Object.fromEntries(
  Object.entries(rows).map(([code, [prefix, en, ar, colour, countries]]) => [
    code,
    { code, prefix, name: { en, ar }, colour, countries: countries.split(' ') },
  ]),
) as Record<ConceptCode, Concept>;
