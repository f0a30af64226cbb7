import type { ConceptCode } from '@/config/countries';

interface ConceptName {
  /** The short code in content keys and application ids ("nv-bh"). */
  brand: string;
  en: string;
  ar: string;
}

/** The group's brands by concept code. Harvo has no app. */
export const CONCEPT_NAMES: Record<string, ConceptName> = {
  zento: { brand: 'zq', en: 'Zento', ar: 'زينتو' },
  dovrin: { brand: 'dv', en: 'Dovrin', ar: 'دوفرين' },
  pellan: { brand: 'pw', en: 'Pellan', ar: 'بيلان' },
  tillo: { brand: 'tl', en: 'Tillo', ar: 'تيلو' },
  razzel: { brand: 'rz', en: 'Razzel', ar: 'رازل' },
  korvi: { brand: 'kv', en: 'Korvi', ar: 'كورفي' },
  nuvella: { brand: 'nv', en: 'Nuvella', ar: 'نوفيلا' },
  fennick: { brand: 'fk', en: 'Fennick', ar: 'فينيك' },
  ombrin: { brand: 'ob', en: 'Ombrin', ar: 'أومبرين' },
  voltari: { brand: 'vt', en: 'Voltari', ar: 'فولتاري' },
  harvo: { brand: 'hv', en: 'Harvo', ar: 'هارفو' },
} satisfies Record<ConceptCode | 'harvo', ConceptName>;
