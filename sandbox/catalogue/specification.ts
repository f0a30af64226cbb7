/** Texts of the goods' technical sheets. */
import type { ShapeName } from '../pictures/shapes/shapes';
import { kinds } from './kinds';
import { Dice } from './random';
import { detailsOf, type Row, same, type Words } from './sheetDetails';
import type { Colour, Product, Sku, Text } from './types';

interface Fact {
  /** Name of the row at the back end. */
  key: string;
  name: Text;
  value: Text;
}

export interface FactGroup {
  key: string;
  title: Text;
  style: 'TABLE' | 'VERTICAL' | 'TEXT';
  facts: Fact[];
}

const text = ([en, ar]: Words): Text => ({ en, ar });

const technical: Partial<Record<ShapeName, Row[]>> = {
  phone: [
    ['screen', ['Screen', 'الشاشة'], ['6.7-inch OLED', 'OLED بقياس 6.7 بوصة']],
    ['processor', ['Processor', 'المعالج'], ['Eight cores', 'ثماني نوى']],
    ['memory', ['Memory', 'الذاكرة'], ['8 GB', '8 غيغابايت']],
    ['camera', ['Camera', 'الكاميرا'], ['50 megapixels', '50 ميغابكسل']],
    ['battery', ['Battery', 'البطارية'], ['5,000 mAh', '5,000 مللي أمبير']],
    ['sim', ['SIM cards', 'الشرائح'], ['Two, one of them an eSIM', 'شريحتان، إحداهما مدمجة']],
    ['charging', ['Charging', 'الشحن'], ['USB-C and wireless', 'USB-C ولاسلكي']],
    ['water', ['Water resistance', 'مقاومة الماء'], same('IP68')],
  ],
  tv: [
    ['screen', ['Screen', 'الشاشة'], ['55-inch LED', 'LED بقياس 55 بوصة']],
    ['ratio', ['Aspect ratio', 'نسبة الأبعاد'], same('16:9')],
    ['resolution', ['Resolution', 'الدقة'], same('3840 × 2160')],
    ['ports', ['Ports', 'المنافذ'], same('4 × HDMI, 2 × USB')],
  ],
  laptop: [
    ['screen', ['Screen', 'الشاشة'], ['14-inch IPS', 'IPS بقياس 14 بوصة']],
    ['memory', ['Memory', 'الذاكرة'], ['16 GB', '16 غيغابايت']],
    ['weight', ['Weight', 'الوزن'], ['1.3 kg', '1.3 كغ']],
    ['battery', ['Battery', 'البطارية'], ['Up to 14 hours', 'حتى 14 ساعة']],
  ],
  washer: [
    ['load', ['Load', 'السعة'], ['10 kg', '10 كغ']],
    ['spin', ['Spin speed', 'سرعة العصر'], ['1,400 turns a minute', '1,400 دورة في الدقيقة']],
    ['programmes', ['Programmes', 'البرامج'], same('15')],
    ['noise', ['Noise', 'الضجيج'], ['52 dB', '52 ديسيبل']],
    ['energy', ['Energy class', 'فئة الطاقة'], same('A+++')],
    ['water', ['Water for each wash', 'الماء لكل غسلة'], ['49 litres', '49 لترًا']],
    ['door', ['Door', 'الباب'], ['Front', 'أمامي']],
    ['timer', ['Starts later', 'بدء مؤجل'], ['Up to 24 hours', 'حتى 24 ساعة']],
  ],
  fridge: [
    ['capacity', ['Capacity', 'السعة'], ['520 litres', '520 لترًا']],
    ['freezing', ['Freezing', 'التجميد'], ['Without frost', 'بدون ثلج']],
    ['energy', ['Energy class', 'فئة الطاقة'], same('A++')],
  ],
};

const MADE_OF: Words = ['Made of', 'مصنوع من'];
const FORMULA: Words = ['Formula', 'التركيبة'];

const named = (key: string, name: Words, value: Text): Fact => ({ key, name: text(name), value });

/** "100% cotton" and "قطن 100%", as the technical sheets write them. */
const composition = ({ en, ar }: Text): Text => ({
  en: en.replace(/(?<=\s)[a-z](?!\/)/g, (letter) => letter.toUpperCase()),
  ar: ar.replace(/^(\S+) 100%$/, '100% $1'),
});

/** The sheet of one article. Services have none, and vendors send none along. */
export function specificationOf(product: Product, colour: Colour, sku?: Sku): FactGroup[] {
  const { shape, delivery, material, warrantyYears, age } = product;
  if (delivery.virtual || delivery.vendor) return [];
  const dice = new Dice(`sheet/${product.id}`);
  const pickFacts = (rows: Row[] = []): Fact[] =>
    rows.map(([key, name, ...values]) => named(key, name, text(dice.pick(values))));
  const { group } = kinds[shape];

  const technicalFacts = pickFacts(technical[shape]);
  const isDevice = group === 'electronics' || shape === 'hairdryer';
  const details: FactGroup = {
    key: 'details',
    title: text(['Details', 'التفاصيل']),
    style: 'TABLE',
    facts: [
      named('type', ['Type', 'النوع'], product.typeName),
      named('colour', ['Colour', 'اللون'], colour.name),
      ...(sku?.size?.system === 'storage' ? [named('storage', ['Storage', 'التخزين'], sku.size.label)] : []),
      ...(age ? [named('age', ['Age', 'العمر'], age)] : []),
      ...pickFacts(detailsOf(product)),
      named('model', ['Item number', 'رقم المنتج'], text(same(sku?.sku ?? colour.id))),
    ],
  };
  const sheet: FactGroup = {
    key: 'technical',
    title: text(['Technical data', 'البيانات التقنية']),
    style: 'TABLE',
    facts: technicalFacts,
  };
  const materialGroup: FactGroup = {
    key: 'Material',
    title: text(['Material', 'الخامة']),
    style: 'VERTICAL',
    facts: [
      named('materialComposition', group === 'beauty' ? FORMULA : MADE_OF, composition(material)),
      named('careInstruction', ['Care', 'العناية'], product.care[0]),
    ],
  };
  const cover: FactGroup = {
    key: 'warrantyCare',
    title: text(['Warranty', 'الضمان']),
    style: 'TABLE',
    facts: [named('warranty', ['Years', 'السنوات'], text(same(String(warrantyYears))))],
  };
  const notes: FactGroup = {
    key: 'notes',
    title: text(['Good to know', 'معلومات مفيدة']),
    style: 'TEXT',
    facts: product.highlights.map((highlight, at) => named(`note${at}`, ['', ''], highlight)),
  };
  return [
    ...(technicalFacts.length > 0 ? [sheet] : []),
    details,
    ...(isDevice ? [] : [materialGroup]),
    ...(warrantyYears > 0 ? [cover] : []),
    notes,
  ];
}
