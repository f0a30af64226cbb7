/** Materials of the goods, with instructions for their care. */
import type { Text } from './types';

const care = {
  cloth: [
    ['Machine wash at 30°C with similar colours', 'يُغسل في الغسالة على 30 درجة مع ألوان مشابهة'],
    ['Do not bleach', 'لا يُستخدم المبيّض'],
    ['Iron on a medium setting', 'يُكوى على حرارة متوسطة'],
  ],
  delicate: [
    ['Hand wash in cold water', 'يُغسل يدويًا بماء بارد'],
    ['Dry flat in the shade', 'يُجفف منبسطًا في الظل'],
    ['Steam rather than iron', 'يُفضّل البخار على الكي'],
  ],
  clean: [
    ['Dry clean only', 'تنظيف جاف فقط'],
    ['Store on a wide hanger', 'يُحفظ على علّاقة عريضة'],
  ],
  wipe: [
    ['Wipe with a soft, damp cloth', 'يُمسح بقطعة قماش ناعمة ورطبة'],
    ['Keep away from direct sunlight', 'يُحفظ بعيدًا عن أشعة الشمس المباشرة'],
  ],
  dishes: [
    ['Dishwasher safe', 'يُغسل في غسالة الأطباق'],
    ['Do not use steel wool', 'لا تُستخدم الليفة المعدنية'],
  ],
  hand: [['Wash by hand and dry at once', 'يُغسل يدويًا ويُجفف فورًا']],
  skin: [
    ['For external use only', 'للاستعمال الخارجي فقط'],
    ['Store in a cool, dry place', 'يُحفظ في مكان بارد وجاف'],
  ],
  flame: [
    ['Trim the wick before you light it', 'يُقصّ الفتيل قبل الإشعال'],
    ['Never leave it burning alone', 'لا تُترك مشتعلة دون مراقبة'],
  ],
  power: [
    ['Unplug before cleaning', 'يُفصل عن الكهرباء قبل التنظيف'],
    ['Wipe with a dry cloth', 'يُمسح بقطعة قماش جافة'],
  ],
} satisfies Record<string, [en: string, ar: string][]>;

type Row = [care: keyof typeof care, en: string, ar: string, sentence: string, sentenceAr: string];

const linesOf = (how: keyof typeof care): Text[] => care[how].map(([en, ar]) => ({ en, ar }));

/** Goods on a shelf are dusted, even when the same clay could go into a dishwasher. */
export const dusted = linesOf('wipe');
export const washedUp = ['ceramic', 'porcelain', 'glass'];

const rows = {
  cotton: [
    'cloth',
    '100% cotton',
    'قطن 100%',
    'Pure cotton keeps it soft and breathable.',
    'القطن الخالص يجعل الملمس ناعمًا ويسمح بمرور الهواء.',
  ],
  organic: [
    'cloth',
    '100% organic cotton',
    'قطن عضوي 100%',
    'The organic cotton is grown without harmful chemicals and is kind to sensitive skin.',
    'القطن العضوي يُزرع دون مواد ضارة ويلائم البشرة الحساسة.',
  ],
  stretch: [
    'cloth',
    '97% cotton, 3% elastane',
    'قطن 97%، إيلاستين 3%',
    'A touch of elastane lets the cotton move with you.',
    'لمسة من الإيلاستين تمنح القطن مرونة مع الحركة.',
  ],
  jersey: [
    'cloth',
    '60% cotton, 40% polyester',
    'قطن 60%، بوليستر 40%',
    'The jersey holds its shape and hardly creases.',
    'قماش الجيرسيه يحافظ على شكله ولا يتجعد بسهولة.',
  ],
  fleece: [
    'cloth',
    '80% cotton, 20% polyester',
    'قطن 80%، بوليستر 20%',
    'The brushed inside feels warm from the first moment.',
    'البطانة المنفوشة تمنح الدفء من اللحظة الأولى.',
  ],
  denim: [
    'cloth',
    '99% cotton, 1% elastane',
    'قطن 99%، إيلاستين 1%',
    'The denim is washed for a lived-in look.',
    'قماش الدنيم مغسول ليمنح مظهرًا طبيعيًا.',
  ],
  linen: [
    'cloth',
    '55% linen, 45% cotton',
    'كتان 55%، قطن 45%',
    'Linen keeps you cool when the day gets warm.',
    'الكتان يحافظ على البرودة حين يشتد الحر.',
  ],
  viscose: [
    'delicate',
    '100% viscose',
    'فيسكوز 100%',
    'The viscose falls softly and feels cool on the skin.',
    'الفيسكوز ينسدل بنعومة ويمنح إحساسًا بالبرودة.',
  ],
  satin: [
    'delicate',
    '100% polyester satin',
    'ساتان بوليستر 100%',
    'The satin has a quiet shine.',
    'الساتان يمنح لمعانًا هادئًا.',
  ],
  crepe: [
    'delicate',
    '100% polyester crêpe',
    'كريب بوليستر 100%',
    'The crêpe drapes well and resists creases.',
    'الكريب ينسدل بجمال ويقاوم التجعد.',
  ],
  chiffon: [
    'delicate',
    '100% polyester chiffon',
    'شيفون بوليستر 100%',
    'The chiffon is light and airy.',
    'الشيفون خفيف ومنعش.',
  ],
  silk: [
    'clean',
    '100% mulberry silk',
    'حرير التوت 100%',
    'Pure silk feels cool in summer and warm in winter.',
    'الحرير الخالص بارد صيفًا ودافئ شتاءً.',
  ],
  wool: [
    'clean',
    '70% wool, 30% polyamide',
    'صوف 70%، بولي أميد 30%',
    'The wool blend is warm without being heavy.',
    'مزيج الصوف دافئ دون ثقل.',
  ],
  knit: [
    'delicate',
    '50% cotton, 50% acrylic',
    'قطن 50%، أكريليك 50%',
    'The fine knit does not itch and does not pill.',
    'النسج الناعم لا يسبب الحكة ولا يتوبر.',
  ],
  sport: [
    'cloth',
    '88% polyester, 12% elastane',
    'بوليستر 88%، إيلاستين 12%',
    'The fabric draws moisture away and dries fast.',
    'القماش يطرد الرطوبة ويجف بسرعة.',
  ],
  leather: [
    'wipe',
    'Genuine leather',
    'جلد طبيعي',
    'The genuine leather grows more beautiful with time.',
    'الجلد الطبيعي يزداد جمالًا مع الوقت.',
  ],
  vegan: [
    'wipe',
    'Faux leather',
    'جلد صناعي',
    'The faux leather is easy to care for.',
    'الجلد الصناعي سهل العناية.',
  ],
  canvas: [
    'wipe',
    'Cotton canvas',
    'قماش قطني متين',
    'The canvas is strong and light at once.',
    'القماش متين وخفيف في الوقت نفسه.',
  ],
  mesh: [
    'wipe',
    'Knitted textile and rubber',
    'نسيج محبوك ومطاط',
    'The knitted upper lets the foot breathe.',
    'النسيج المحبوك يسمح للقدم بالتنفس.',
  ],
  shell: [
    'wipe',
    'Polycarbonate',
    'بولي كربونات',
    'The shell shrugs off knocks on the way.',
    'الهيكل يتحمل صدمات الطريق.',
  ],
  gold: [
    'wipe',
    'Gold-plated brass',
    'نحاس مطلي بالذهب',
    'The plating is nickel-free and does not irritate the skin.',
    'الطلاء خالٍ من النيكل ولا يهيّج البشرة.',
  ],
  steel: [
    'wipe',
    'Stainless steel',
    'ستانلس ستيل',
    'The stainless steel does not tarnish.',
    'الستانلس ستيل لا يفقد لمعانه.',
  ],
  oak: [
    'wipe',
    'Oak veneer and solid wood',
    'قشرة بلوط وخشب صلب',
    'Solid wood carries it, oak finishes it.',
    'هيكل من الخشب الصلب ولمسة أخيرة من البلوط.',
  ],
  walnut: [
    'wipe',
    'Walnut veneer and solid wood',
    'قشرة جوز وخشب صلب',
    'The walnut veneer brings warmth into the room.',
    'قشرة الجوز تضيف دفئًا إلى الغرفة.',
  ],
  board: [
    'wipe',
    'Lacquered MDF',
    'خشب MDF مطلي',
    'The lacquer resists scratches and wipes clean.',
    'الطلاء يقاوم الخدوش ويُمسح بسهولة.',
  ],
  velvet: [
    'wipe',
    'Velvet, solid wood frame',
    'مخمل وهيكل من الخشب الصلب',
    'The velvet is dense and easy to clean.',
    'المخمل كثيف وسهل التنظيف.',
  ],
  softVelvet: [
    'clean',
    'Cotton velvet',
    'مخمل قطني',
    'The cotton velvet has a deep colour and a soft sheen.',
    'المخمل القطني عميق اللون وله لمعان ناعم.',
  ],
  boucle: [
    'wipe',
    'Woven bouclé, solid wood frame',
    'قماش بوكليه وهيكل من الخشب الصلب',
    'The woven cover is soft and hard-wearing.',
    'القماش المنسوج ناعم ومتين.',
  ],
  percale: [
    'cloth',
    'Cotton percale, 300 thread count',
    'قطن بيركال، 300 خيط',
    'Three hundred threads make it smooth and cool.',
    'ثلاثمئة خيط تمنحه نعومة وبرودة.',
  ],
  terry: [
    'cloth',
    '100% cotton, 600 g/m²',
    'قطن 100%، 600 غ/م²',
    'The heavy cotton loops soak up water at once.',
    'حلقات القطن الكثيفة تمتص الماء فورًا.',
  ],
  pile: [
    'wipe',
    'Polypropylene pile',
    'وبر من البولي بروبيلين',
    'The pile bounces back and does not stain easily.',
    'الوبر يستعيد شكله ولا يتّسخ بسهولة.',
  ],
  ceramic: [
    'dishes',
    'Glazed ceramic',
    'سيراميك مطلي',
    'Every glaze comes out a little different.',
    'كل قطعة تخرج من الفرن بلمسة مختلفة.',
  ],
  porcelain: [
    'dishes',
    'Porcelain',
    'بورسلان',
    'The porcelain is fired twice and does not chip easily.',
    'البورسلان محروق مرتين ولا يتكسر بسهولة.',
  ],
  glass: ['hand', 'Glass', 'زجاج', 'The glass is clear and strong.', 'الزجاج صافٍ ومتين.'],
  iron: [
    'hand',
    'Cast aluminium with non-stick coating',
    'ألمنيوم مصبوب بطبقة غير لاصقة',
    'The heat spreads evenly to the edge.',
    'الحرارة تتوزع بالتساوي حتى الأطراف.',
  ],
  brass: ['wipe', 'Polished brass', 'نحاس مصقول', 'The brass is polished by hand.', 'النحاس مصقول يدويًا.'],
  rattan: [
    'wipe',
    'Woven seagrass',
    'أعشاب بحرية منسوجة',
    'Each piece is woven by hand.',
    'كل قطعة منسوجة يدويًا.',
  ],
  paper: ['wipe', 'Paper and wood', 'ورق وخشب', 'It comes ready to hang.', 'يصل جاهزًا للتعليق.'],
  plastic: [
    'wipe',
    'BPA-free plastic',
    'بلاستيك خالٍ من BPA',
    'The plastic is free of BPA.',
    'البلاستيك خالٍ من مادة BPA.',
  ],
  wood: [
    'wipe',
    'Painted beech',
    'خشب زان مطلي',
    'The colours are water-based and safe for small mouths.',
    'الألوان مائية وآمنة للصغار.',
  ],
  plush: [
    'delicate',
    'Soft plush',
    'فرو صناعي ناعم',
    'It has no loose parts.',
    'لا يحتوي على أجزاء قابلة للفصل.',
  ],
  cream: [
    'skin',
    'Dermatologically tested',
    'مختبر من أطباء الجلد',
    'Tested on sensitive skin.',
    'مختبر على البشرة الحساسة.',
  ],
  scent: ['skin', 'Eau de parfum', 'ماء عطر', 'The scent stays through the day.', 'يرافقك العطر طوال اليوم.'],
  wax: ['flame', 'Soy wax', 'شمع الصويا', 'The soy wax burns cleanly.', 'شمع الصويا يحترق بنقاء.'],
  device: [
    'power',
    'Aluminium and glass',
    'ألمنيوم وزجاج',
    'It comes with a local warranty.',
    'مع ضمان محلي.',
  ],
  digital: [
    'wipe',
    'Sent by e-mail',
    'تُرسل بالبريد الإلكتروني',
    'It stays valid for at least a year.',
    'صالحة لمدة لا تقل عن سنة.',
  ],
} satisfies Record<string, Row>;

export type MaterialKey = keyof typeof rows;

export interface Material {
  name: Text;
  sentence: Text;
  care: Text[];
}

export const materials = Object.fromEntries(
  Object.entries(rows).map(([key, [how, en, ar, sentence, sentenceAr]]) => [
    key,
    {
      name: { en, ar },
      sentence: { en: sentence, ar: sentenceAr },
      care: linesOf(how),
    },
  ]),
) as Record<MaterialKey, Material>;
