/** The makers behind the goods: each store brand's own label first, then the labels it carries. */
import type { ConceptCode } from './concepts';
import { concepts } from './concepts';
import type { Brand } from './types';

/**
 * A new concept doesn't compile until it has a list here. Products without a stated or matching
 * brand draw one from these lists, so adding or moving a label can change the brand of existing
 * products.
 */
const labels: Record<ConceptCode, [en: string, ar: string][]> = {
  zento: [
    ['Lumavel', 'لومافيل'],
    ['Ardessa', 'أرديسا'],
    ['Tavio & Sons', 'تافيو وأبناؤه'],
    ['Noorlane', 'نورلين'],
  ],
  pellan: [
    ['Homelet', 'هوملت'],
    ['Dayfold', 'داي فولد'],
  ],
  dovrin: [
    ['Maison Ardel', 'ميزون أردل'],
    ['Oakmere', 'أوكمير'],
  ],
  tillo: [
    ['Pipkin', 'بيبكين'],
    ['Moonbear', 'مون بير'],
  ],
  razzel: [
    ['Offbeat', 'أوف بيت'],
    ['Ninety Lane', 'ناينتي لين'],
  ],
  korvi: [['Simply K', 'سيمبلي كي']],
  nuvella: [['First Cradle', 'فيرست كريدل']],
  voltari: [
    ['Aurvio', 'أورفيو'],
    ['Kelvora', 'كيلفورا'],
    ['Norvik', 'نورفيك'],
    ['Dexmar', 'ديكسمار'],
  ],
  ombrin: [
    ['Sérelle', 'سيريل'],
    ['Atelier Qamar', 'أتيلييه قمر'],
  ],
  fennick: [
    ['Stridewell', 'سترايد ويل'],
    ['Calzaro', 'كالزارو'],
  ],
};

/**
 * NFD parts a letter from its accent, and the accent is then dropped with spaces and signs:
 * 'Sérelle' becomes 'serelle'. Without that step the whole letter would go, leaving 'srelle'.
 */
const codeOf = (name: string) =>
  name
    .normalize('NFD')
    .toLowerCase()
    .replace(/[^a-z\d]+/g, '');

/**
 * A recipe's `brand` is matched against these codes, not the names.
 */
export const brandsOf = (concept: ConceptCode): Brand[] => [
  { code: concept, name: concepts[concept].name },
  ...labels[concept].map(([en, ar]) => ({ code: codeOf(en), name: { en, ar } })),
];
