/** Technical details by kind of goods. */
import type { ShapeName } from '../pictures/shapes/shapes';
import { type Group, kinds } from './kinds';
import type { Product } from './types';

export type Words = [en: string, ar: string];
/** A detail with its possible values. */
export type Row = [key: string, name: Words, ...values: Words[]];

export const same = (value: string): Words => [value, value];

/** Values of a detail. The first whose pattern matches the garment's name, kind or material applies. */
type Patterns = [pattern: RegExp, value: Words][];

const FITS: Patterns = [
  [/slim|fitted|sculpted|leggings|bodysuit|racer|ribbed/i, ['Slim', 'ضيقة']],
  [/loose|relaxed|boxy|wide|oversized|drop shoulder|abaya|kaftan|robe|hoodie|palazzo/i, ['Relaxed', 'واسعة']],
  [/./, ['Regular', 'عادية']],
];
const OCCASIONS: Patterns = [
  [/sport|training|basketball|running|leggings|swim/i, ['Sport', 'الرياضة']],
  [/evening|party|occasion|satin|velvet|film star|kaftan/i, ['Evening', 'المساء']],
  [/blazer|shirts|blouse|tailored|polo|trousers|pencil/i, ['Work', 'العمل']],
  [/./, ['Every day', 'يومي']],
];
const SEASONS: Patterns = [
  [/wool|coat|knitwear|hoodie|fleece|velvet/i, ['Winter', 'الشتاء']],
  [/linen|shorts|swim|sundress|tank|viscose/i, ['Summer', 'الصيف']],
  [/./, ['All year', 'كل المواسم']],
];

function garment({ name, typeName, material }: Product): Row[] {
  const words = [name.en, typeName.en, material.en].join(' ').replace('T-Shirts', 'tees');
  const firstMatch = (patterns: Patterns) =>
    patterns.flatMap(([pattern, value]) => (pattern.test(words) ? [value] : [])).slice(0, 1);
  return [
    ['fit', ['Fit', 'القصّة'], ...firstMatch(FITS)],
    ['occasion', ['Occasion', 'المناسبة'], ...firstMatch(OCCASIONS)],
    ['season', ['Season', 'الموسم'], ...firstMatch(SEASONS)],
  ];
}

const closure = (...values: Words[]): Row => ['closure', ['Closure', 'الإغلاق'], ...values];
const SLIP_ON: Words = ['Slip-on', 'بدون رباط'];
const ZIP: Words = ['Zip', 'سحّاب'];
const sole: Row = ['sole', ['Sole', 'النعل'], ['Rubber', 'مطاط'], ['Foam', 'رغوة']];
const skin: Row = ['skinType', ['Skin type', 'نوع البشرة'], ['All', 'كل الأنواع']];
const finish: Row = ['finish', ['Finish', 'اللمسة النهائية'], ['Matte', 'مطفية'], ['Satin', 'ساتان']];
const scent: Row = [
  'scent',
  ['Scent', 'الرائحة'],
  ['Woody', 'خشبية'],
  ['Floral', 'زهرية'],
  ['Amber', 'عنبرية'],
];
const charging: Row[] = [['charging', ['Charging', 'الشحن'], same('USB-C')]];
const mains: Row[] = [
  ['power', ['Power supply', 'مصدر الطاقة'], ['220–240 V, 50 Hz', '220–240 فولت، 50 هرتز']],
  ['plug', ['Plug', 'القابس'], ['Three pins', 'ثلاثة دبابيس']],
];

const byGroup: Partial<Record<Group, Row[]>> = {
  shoes: [sole, closure(SLIP_ON)],
  bags: [closure(ZIP, ['Magnet', 'مغناطيس'])],
  beauty: [skin],
  furniture: [
    ['style', ['Style', 'الطراز'], ['Modern', 'عصري'], ['Classic', 'كلاسيكي'], ['Scandinavian', 'اسكندنافي']],
    ['load', ['Carries', 'يتحمل'], ['120 kg', '120 كغ'], ['150 kg', '150 كغ']],
  ],
  decor: [['style', ['Style', 'الطراز'], ['Modern', 'عصري'], ['Bohemian', 'بوهيمي']]],
  toys: [['standard', ['Safety standard', 'معيار السلامة'], same('EN 71')]],
  nursery: [['standard', ['Safety standard', 'معيار السلامة'], same('EN 1888')]],
  electronics: mains,
};

/** Rows for kinds that differ from their group. */
const byShape: Partial<Record<ShapeName, Row[]>> = {
  sneaker: [sole, closure(['Laces', 'أربطة'])],
  runner: [sole, closure(['Laces', 'أربطة'])],
  boot: [sole, closure(ZIP)],
  sandal: [sole, closure(['Buckle', 'إبزيم'])],
  wallet: [],
  suitcase: [closure(ZIP), ['wheels', ['Wheels', 'العجلات'], ['Four', 'أربع']]],
  perfume: [scent],
  attar: [scent],
  lipstick: [finish],
  polish: [['finish', ['Finish', 'اللمسة النهائية'], ['High shine', 'لامعة']]],
  palette: [finish],
  burner: [],
  brushes: [],
  hairdryer: mains,
  tablet: charging,
  headphones: charging,
  earbuds: charging,
  speaker: charging,
  smartwatch: charging,
  camera: charging,
  gamepad: charging,
  powerbank: charging,
  phone: [],
};

export function detailsOf(product: Product): Row[] {
  const { group } = kinds[product.shape];
  return group === 'clothing' ? garment(product) : (byShape[product.shape] ?? byGroup[group] ?? []);
}
