/** Selling points of goods. */
import type { ShapeName } from '../pictures/shapes/shapes';
import { type Group, kinds } from './kinds';
import type { Text } from './types';

type Line = [en: string, ar: string];

const byGroup: Record<Group, Line[]> = {
  clothing: [
    ['Comfortable all day', 'مريح طوال اليوم'],
    ['Holds its colour wash after wash', 'يحافظ على لونه غسلة بعد غسلة'],
    ['Easy to combine', 'سهل التنسيق'],
    ['Soft on the skin', 'ناعم على البشرة'],
  ],
  shoes: [
    ['Cushioned insole', 'بطانة داخلية مريحة'],
    ['Non-slip sole', 'نعل مانع للانزلاق'],
    ['True to size', 'المقاس مطابق'],
  ],
  bags: [
    ['Inner zip pocket', 'جيب داخلي بسحّاب'],
    ['Adjustable strap', 'حزام قابل للتعديل'],
    ['Comes with a dust bag', 'مع كيس للحفظ'],
  ],
  accessories: [
    ['Finished by hand', 'بلمسات يدوية'],
    ['Comes in a gift box', 'في علبة هدايا'],
    ['Light to wear', 'خفيف عند الارتداء'],
  ],
  beauty: [
    ['Free of parabens', 'خالٍ من البارابين'],
    ['Not tested on animals', 'غير مختبر على الحيوانات'],
    ['Suits all skin types', 'مناسب لكل أنواع البشرة'],
  ],
  furniture: [
    ['Assembly included', 'التركيب ضمن السعر'],
    ['Frame guaranteed for five years', 'ضمان خمس سنوات على الهيكل'],
    ['Felt pads protect the floor', 'قواعد من اللباد تحمي الأرضية'],
  ],
  decor: [
    ['Designed in our own studio', 'من تصميم استوديو خاص بنا'],
    ['Each piece is slightly different', 'كل قطعة تختلف قليلًا عن الأخرى'],
    ['Packed to arrive safely', 'مغلّف ليصل بأمان'],
  ],
  kitchen: [
    ['Safe for food', 'آمن للطعام'],
    ['Easy to clean', 'سهل التنظيف'],
    ['Made for every day', 'مصمم للاستعمال اليومي'],
  ],
  toys: [
    ['Smooth edges, no small parts', 'حواف ناعمة ودون أجزاء صغيرة'],
    ['Meets European safety standards', 'مطابق لمعايير السلامة الأوروبية'],
    ['Helps hands and eyes work together', 'ينمّي التآزر بين اليد والعين'],
  ],
  nursery: [
    ['Tested for safety', 'مختبر من أجل السلامة'],
    ['Covers come off for washing', 'الأغطية قابلة للفك والغسل'],
    ['Grows with your child', 'يكبر مع طفلك'],
  ],
  electronics: [
    ['Official warranty', 'ضمان رسمي'],
    ['Energy saving', 'موفّر للطاقة'],
    ['Ready to use in minutes', 'جاهز للاستعمال خلال دقائق'],
  ],
  gifts: [
    ['Add a personal message', 'أضف رسالة شخصية'],
    ['Ready to give', 'جاهز للإهداء'],
  ],
};

const feeding: Line[] = [
  ['Free of BPA', 'خالٍ من مادة BPA'],
  ['Can be sterilised', 'قابل للتعقيم'],
  ['Soft on the gums', 'ناعم على اللثة'],
];
const fragrance: Line[] = [
  ['Stays through the day', 'يدوم طوال اليوم'],
  ['Not tested on animals', 'غير مختبر على الحيوانات'],
  ['Comes in a gift box', 'في علبة هدايا'],
];

/** Lines for kinds that differ from their group. */
const byShape: Partial<Record<ShapeName, Line[]>> = {
  babybottle: feeding,
  pacifier: feeding,
  perfume: fragrance,
  attar: fragrance,
  burner: [
    ['Holds charcoal safely', 'يحمل الفحم بأمان'],
    ['Comes in a gift box', 'في علبة هدايا'],
  ],
  brushes: [
    ['Soft bristles that keep their shape', 'شعيرات ناعمة تحافظ على شكلها'],
    ['Easy to wash', 'سهلة الغسل'],
  ],
  hairdryer: [
    ['Dries fast without heat damage', 'يجفف بسرعة دون إتلاف الشعر'],
    ['Light in the hand', 'خفيف في اليد'],
    ['Cool shot for the finish', 'هواء بارد لتثبيت التسريحة'],
  ],
  suitcase: [
    ['Four wheels that turn freely', 'أربع عجلات تدور بحرية'],
    ['Built-in lock', 'قفل مدمج'],
    ['Light and hard-wearing', 'خفيفة ومتينة'],
  ],
  wallet: [
    ['Room for eight cards', 'تتسع لثماني بطاقات'],
    ['Comes in a gift box', 'في علبة هدايا'],
  ],
  candle: [
    ['Burns for 40 hours', 'تدوم 40 ساعة'],
    ['Hand poured', 'مصبوبة يدويًا'],
  ],
};

export const highlightsOf = (shape: ShapeName): Text[] =>
  (byShape[shape] ?? byGroup[kinds[shape].group]).map(([en, ar]) => ({ en, ar }));
