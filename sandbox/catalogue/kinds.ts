/** Type names and first sentences of descriptions, by kind of goods. */
import type { ShapeName } from '../pictures/shapes/shapes';
import type { Text } from './types';

export type Group =
  | 'clothing'
  | 'shoes'
  | 'bags'
  | 'accessories'
  | 'beauty'
  | 'furniture'
  | 'decor'
  | 'kitchen'
  | 'toys'
  | 'nursery'
  | 'electronics'
  | 'gifts';

export interface Kind {
  group: Group;
  type: Text;
  opening: Text;
}

type Row = [en: string, ar: string, opening: string, openingAr: string];

const groups: Record<Group, Partial<Record<ShapeName, Row>>> = {
  clothing: {
    tshirt: [
      'T-Shirts',
      'تيشيرتات',
      'An easy everyday tee with a clean neckline and a comfortable fit.',
      'تيشيرت مريح لكل يوم بياقة أنيقة وقصّة سهلة الارتداء.',
    ],
    longtee: [
      'Long Sleeve T-Shirts',
      'تيشيرتات بأكمام طويلة',
      'A long-sleeved tee that works on its own and under a jacket.',
      'تيشيرت بأكمام طويلة يُلبس وحده أو تحت الجاكيت.',
    ],
    tank: [
      'Tops',
      'توبات',
      'A light sleeveless top for warm days and layered looks.',
      'توب خفيف بلا أكمام للأيام الدافئة وللإطلالات المنسّقة.',
    ],
    polo: [
      'Polo Shirts',
      'قمصان بولو',
      'A polo with a neat collar that is smart enough for the office and relaxed enough for the weekend.',
      'قميص بولو بياقة مرتبة، أنيق للعمل ومريح في عطلة نهاية الأسبوع.',
    ],
    shirt: [
      'Shirts',
      'قمصان',
      'A well-cut shirt with a crisp collar and a full button placket.',
      'قميص متقن القصّة بياقة مشدودة وصف أزرار كامل.',
    ],
    resort: [
      'Shirts',
      'قمصان',
      'A breezy short-sleeved shirt made for long evenings by the sea.',
      'قميص خفيف بأكمام قصيرة لأمسيات البحر الطويلة.',
    ],
    blouse: [
      'Blouses',
      'بلوزات',
      'A softly draped blouse with a tie neck and generous sleeves.',
      'بلوزة منسدلة بنعومة بربطة عند الرقبة وأكمام واسعة.',
    ],
    sweater: [
      'Knitwear',
      'ملابس محبوكة',
      'A soft knit for air-conditioned days and cool evenings.',
      'كنزة ناعمة للأماكن المكيّفة والأمسيات الباردة.',
    ],
    cardigan: [
      'Knitwear',
      'ملابس محبوكة',
      'A buttoned cardigan that finishes any outfit.',
      'كارديغان بأزرار يكمّل أي إطلالة.',
    ],
    hoodie: [
      'Hoodies & Sweatshirts',
      'هوديات وسويت شيرتات',
      'A brushed hoodie with a roomy pocket and a lined hood.',
      'هودي بملمس ناعم من الداخل مع جيب واسع وقبعة مبطّنة.',
    ],
    jacket: [
      'Jackets',
      'جاكيتات',
      'A light jacket with a full zip and ribbed edges.',
      'جاكيت خفيف بسحّاب كامل وحواف مضلّعة.',
    ],
    blazer: [
      'Blazers',
      'بليزرات',
      'A tailored blazer that sharpens everything you wear it with.',
      'بليزر مفصّل يمنح كل ما ترتديه معه مظهرًا متقنًا.',
    ],
    dress: [
      'Dresses',
      'فساتين',
      'A dress with a fitted waist and a skirt that moves with you.',
      'فستان بخصر محدد وتنورة تنساب مع كل خطوة.',
    ],
    sundress: [
      'Dresses',
      'فساتين',
      'A cheerful summer dress with a gathered skirt.',
      'فستان صيفي مرح بتنورة مزمومة.',
    ],
    wrapdress: [
      'Dresses',
      'فساتين',
      'A flattering wrap dress that ties at the waist.',
      'فستان ملفوف يُربط عند الخصر ويُبرز القوام بأناقة.',
    ],
    maxidress: [
      'Dresses',
      'فساتين',
      'A long-sleeved maxi dress with a soft, covered silhouette.',
      'فستان طويل بأكمام كاملة وقصّة ساترة وناعمة.',
    ],
    abaya: [
      'Abayas',
      'عبايات',
      'A flowing abaya with hand-finished embroidery along the opening.',
      'عباية منسدلة بتطريز يدوي اللمسات على امتداد الفتحة.',
    ],
    kaftan: [
      'Kaftans',
      'قفاطين',
      'A generous kaftan with an embroidered neckline for gatherings and holidays.',
      'قفطان واسع بياقة مطرزة للمناسبات واللقاءات.',
    ],
    kandura: [
      'Kanduras',
      'كنادير',
      'A classic kandura with a clean fall and a buttoned placket.',
      'كندورة كلاسيكية بانسدال مرتب وصف أزرار أمامي.',
    ],
    coat: [
      'Coats',
      'معاطف',
      'A double-breasted coat for travels to colder places.',
      'معطف بصفين من الأزرار لرحلاتك إلى الأماكن الباردة.',
    ],
    robe: ['Loungewear', 'ملابس منزلية', 'A soft robe for slow mornings.', 'روب ناعم للصباحات الهادئة.'],
    jumpsuit: [
      'Jumpsuits',
      'جمبسوت',
      'A belted jumpsuit that makes dressing up a matter of minutes.',
      'جمبسوت بحزام يجعل الأناقة مسألة دقائق.',
    ],
    jeans: [
      'Jeans',
      'جينزات',
      'Jeans with a little stretch and a fit that holds its shape.',
      'بنطلون جينز بمرونة خفيفة وقصّة تحافظ على شكلها.',
    ],
    trousers: [
      'Trousers',
      'بناطيل',
      'Tailored trousers with a pressed crease and a clean front.',
      'بنطلون مفصّل بكسرة مكوية وواجهة أنيقة.',
    ],
    palazzo: [
      'Trousers',
      'بناطيل',
      'Wide-leg trousers that fall lightly from a comfortable waistband.',
      'بنطلون واسع الساقين ينسدل بخفة من خصر مريح.',
    ],
    joggers: [
      'Joggers',
      'بناطيل رياضية',
      'Joggers with a drawstring waist and tapered legs.',
      'بنطلون رياضي بخصر قابل للربط وساقين تضيقان نحو الأسفل.',
    ],
    leggings: [
      'Leggings',
      'ليغنغز',
      'Leggings that stretch every way and stay opaque.',
      'ليغنغز مرن في كل الاتجاهات ولا يشفّ.',
    ],
    shorts: [
      'Shorts',
      'شورتات',
      'Smart shorts for warm weekends.',
      'شورت أنيق لعطلات نهاية الأسبوع الدافئة.',
    ],
    swimshorts: [
      'Swimwear',
      'ملابس سباحة',
      'Quick-drying swim shorts with a mesh lining.',
      'شورت سباحة سريع الجفاف ببطانة شبكية.',
    ],
    skirt: [
      'Skirts',
      'تنانير',
      'A midi skirt with soft folds and an even hem.',
      'تنورة ميدي بطيات ناعمة وحاشية مستوية.',
    ],
    pleatedskirt: [
      'Skirts',
      'تنانير',
      'A pleated skirt that keeps its lines all day.',
      'تنورة بليسيه تحافظ على طياتها طوال اليوم.',
    ],
    miniskirt: [
      'Skirts',
      'تنانير',
      'A short skirt to wear with tights or leggings.',
      'تنورة قصيرة تُلبس مع الجوارب أو الليغنغز.',
    ],
    bodysuit: [
      'Bodysuits',
      'بدلات أطفال داخلية',
      'A soft bodysuit that opens quickly for nappy changes.',
      'بدلة داخلية ناعمة تُفتح بسرعة عند تغيير الحفاض.',
    ],
    sleepsuit: [
      'Sleepsuits',
      'ملابس نوم للأطفال',
      'A sleepsuit with covered feet for calm nights.',
      'بدلة نوم بقدمين مغطاتين لليالٍ هادئة.',
    ],
    bib: ['Bibs', 'مرايل', 'An absorbent bib for the first spoonfuls.', 'مريلة ماصة لأولى ملاعق الطعام.'],
    socks: ['Socks', 'جوارب', 'Cushioned socks that stay up.', 'جوارب مبطّنة لا تنزلق.'],
  },
  shoes: {
    sneaker: [
      'Sneakers',
      'أحذية سنيكرز',
      'Clean low-top sneakers that go with everything.',
      'حذاء سنيكرز منخفض بتصميم نظيف يناسب كل شيء.',
    ],
    runner: [
      'Sports Shoes',
      'أحذية رياضية',
      'Light running shoes with a springy foam sole.',
      'حذاء جري خفيف بنعل إسفنجي مرن.',
    ],
    loafer: [
      'Loafers',
      'أحذية لوفر',
      'Polished loafers with a padded footbed.',
      'حذاء لوفر لامع ببطانة مريحة للقدم.',
    ],
    heel: ['Heels', 'أحذية كعب', 'Elegant heels with a comfortable height.', 'حذاء بكعب أنيق وارتفاع مريح.'],
    boot: ['Boots', 'أحذية بوت', 'Ankle boots that slip on easily.', 'بوت قصير سهل الارتداء.'],
    sandal: [
      'Sandals',
      'صنادل',
      'Strappy sandals on a soft, shaped footbed.',
      'صندل بأحزمة على نعل ناعم يأخذ شكل القدم.',
    ],
    slider: [
      'Slides',
      'شباشب',
      'Slides for the pool, the beach and the way there.',
      'شبشب للمسبح والشاطئ والطريق إليهما.',
    ],
    flat: [
      'Flats',
      'أحذية فلات',
      'Ballerina flats finished with a small bow.',
      'حذاء باليرينا مسطّح تزيّنه فيونكة صغيرة.',
    ],
  },
  bags: {
    handbag: [
      'Handbags',
      'حقائب يد',
      'A structured handbag with room for the day.',
      'حقيبة يد متماسكة تتسع لكل ما تحتاجينه في يومك.',
    ],
    tote: [
      'Tote Bags',
      'حقائب توت',
      'A roomy tote that carries a laptop and the shopping home.',
      'حقيبة توت واسعة للحاسوب وللتسوق معًا.',
    ],
    crossbody: [
      'Crossbody Bags',
      'حقائب كروس',
      'A quilted crossbody bag on a fine chain.',
      'حقيبة كروس مبطّنة بسلسلة رفيعة.',
    ],
    clutch: ['Clutches', 'حقائب كلتش', 'A slim clutch for evenings out.', 'حقيبة كلتش رفيعة للسهرات.'],
    wallet: [
      'Wallets',
      'محافظ',
      'A slim wallet with space for cards, notes and coins.',
      'محفظة رفيعة تتسع للبطاقات والأوراق والعملات.',
    ],
    backpack: [
      'Backpacks',
      'حقائب ظهر',
      'A light backpack with padded straps and a front pocket.',
      'حقيبة ظهر خفيفة بأحزمة مبطّنة وجيب أمامي.',
    ],
    suitcase: [
      'Luggage',
      'حقائب سفر',
      'A hard-shell suitcase that rolls silently on four wheels.',
      'حقيبة سفر صلبة تنزلق بهدوء على أربع عجلات.',
    ],
  },
  accessories: {
    watch: [
      'Watches',
      'ساعات',
      'A classic watch with a slim case and a clear dial.',
      'ساعة كلاسيكية بعلبة رفيعة وميناء واضح.',
    ],
    sunglasses: [
      'Sunglasses',
      'نظارات شمسية',
      'Sunglasses with full UV protection and a light frame.',
      'نظارة شمسية بحماية كاملة من الأشعة وإطار خفيف.',
    ],
    necklace: [
      'Necklaces',
      'قلائد',
      'A fine necklace with a pendant that catches the light.',
      'قلادة رقيقة بتعليقة تلتقط الضوء.',
    ],
    earrings: ['Earrings', 'أقراط', 'Light earrings that move with you.', 'أقراط خفيفة تتحرك معك.'],
    bracelet: [
      'Bracelets',
      'أساور',
      'A slim bracelet to wear alone or stacked.',
      'إسوارة رفيعة تُلبس وحدها أو مع غيرها.',
    ],
    scarf: ['Scarves', 'أوشحة', 'A soft scarf with fringed ends.', 'وشاح ناعم بأطراف مهدّبة.'],
    hijab: [
      'Hijabs & Shawls',
      'حجابات وشيلات',
      'A light shawl that drapes well and stays in place.',
      'شيلة خفيفة تنسدل بجمال وتثبت في مكانها.',
    ],
    cap: [
      'Caps',
      'قبعات',
      'A curved-peak cap with an adjustable strap.',
      'قبعة بحافة مقوّسة وحزام قابل للتعديل.',
    ],
    belt: ['Belts', 'أحزمة', 'A belt with a brushed buckle.', 'حزام بإبزيم بلمسة مطفأة.'],
  },
  beauty: {
    perfume: [
      'Perfumes',
      'عطور',
      'A warm, lasting fragrance that opens fresh and settles softly.',
      'عطر دافئ وثابت يبدأ منعشًا ويستقر بنعومة.',
    ],
    attar: [
      'Attars',
      'عطور زيتية',
      'A concentrated perfume oil in a hand-shaped flask.',
      'عطر زيتي مركّز في قارورة مشغولة بعناية.',
    ],
    burner: [
      'Bakhoor & Burners',
      'بخور ومباخر',
      'A mabkhara that fills the majlis with the scent of oud.',
      'مبخرة تملأ المجلس برائحة العود.',
    ],
    lipstick: [
      'Lipsticks',
      'أحمر شفاه',
      'A creamy lipstick with rich colour in one stroke.',
      'أحمر شفاه كريمي بلون غني من أول لمسة.',
    ],
    polish: [
      'Nail Polish',
      'طلاء أظافر',
      'A quick-drying nail polish with a glossy finish.',
      'طلاء أظافر سريع الجفاف بلمعة زجاجية.',
    ],
    jar: [
      'Face Creams',
      'كريمات الوجه',
      'A day cream that cares without weighing on the skin.',
      'كريم نهاري يعتني بالبشرة دون أن يثقلها.',
    ],
    serum: [
      'Serums',
      'سيروم',
      'A light serum that sinks in within seconds.',
      'سيروم خفيف تمتصه البشرة في ثوانٍ.',
    ],
    palette: [
      'Eye Make-up',
      'مكياج العيون',
      'Twelve shades from soft nude to deep bronze.',
      'اثنا عشر لونًا من الهادئ إلى البرونزي العميق.',
    ],
    mascara: [
      'Eye Make-up',
      'مكياج العيون',
      'A mascara that lifts and separates every lash.',
      'ماسكارا ترفع كل رمش وتفصله عن الآخر.',
    ],
    pump: [
      'Hair & Body Care',
      'العناية بالشعر والجسم',
      'A gentle formula for every day, in a bottle made to be refilled.',
      'تركيبة لطيفة للاستعمال اليومي في عبوة قابلة لإعادة التعبئة.',
    ],
    tube: [
      'Hair & Body Care',
      'العناية بالشعر والجسم',
      'A rich cream that leaves hands and body soft.',
      'كريم غني يترك اليدين والجسم بنعومة واضحة.',
    ],
    brushes: [
      'Make-up Tools',
      'أدوات المكياج',
      'Three soft brushes for base, colour and detail.',
      'ثلاث فرش ناعمة للأساس واللون والتفاصيل.',
    ],
    hairdryer: [
      'Hair Styling',
      'تصفيف الشعر',
      'A quiet hairdryer with ionic care and a cool shot.',
      'مجفف شعر هادئ بتقنية الأيونات وهواء بارد للتثبيت.',
    ],
  },
  furniture: {
    sofa: [
      'Sofas',
      'كنب',
      'A deep three-seater with loose cushions and solid wooden legs.',
      'كنبة بثلاثة مقاعد عميقة ووسائد مريحة وأرجل من الخشب الصلب.',
    ],
    cornersofa: [
      'Sofas',
      'كنب',
      'A corner sofa with a chaise for the whole family.',
      'كنبة زاوية بمقعد ممتد تتسع للعائلة كلها.',
    ],
    armchair: [
      'Armchairs',
      'كراسي بذراعين',
      'An embracing armchair for reading and resting.',
      'كرسي يحتضنك للقراءة والراحة.',
    ],
    chair: [
      'Dining Chairs',
      'كراسي طعام',
      'A padded dining chair on slender oak legs.',
      'كرسي طعام مبطّن بأرجل رشيقة من البلوط.',
    ],
    stool: [
      'Stools',
      'مقاعد بدون ظهر',
      'An upholstered stool on a slim metal frame.',
      'مقعد منجّد على إطار معدني رفيع.',
    ],
    diningtable: [
      'Dining Tables',
      'طاولات طعام',
      'A dining table for six with rounded corners.',
      'طاولة طعام لستة أشخاص بزوايا مستديرة.',
    ],
    coffeetable: [
      'Coffee Tables',
      'طاولات قهوة',
      'An oval coffee table with a visible grain.',
      'طاولة قهوة بيضاوية تظهر فيها عروق الخشب.',
    ],
    sidetable: [
      'Side Tables',
      'طاولات جانبية',
      'A light side table that goes where it is needed.',
      'طاولة جانبية خفيفة تنتقل حيث تحتاجها.',
    ],
    bed: ['Beds', 'أسرّة', 'An upholstered bed with a tall, panelled headboard.', 'سرير منجّد بظهر عالٍ مقسّم.'],
    wardrobe: [
      'Wardrobes',
      'خزائن ملابس',
      'A two-door wardrobe with a full-width rail and shelves.',
      'خزانة ببابين مع علّاقة بعرض كامل ورفوف.',
    ],
    drawers: [
      'Chests of Drawers',
      'أدراج',
      'Six smooth-running drawers in a slim body.',
      'ستة أدراج سلسة الحركة في هيكل رفيع.',
    ],
    nightstand: [
      'Nightstands',
      'كومودينات',
      'A nightstand with a drawer and an open shelf.',
      'كومودينو بدرج ورف مفتوح.',
    ],
    tvunit: [
      'TV Units',
      'وحدات تلفاز',
      'A low TV unit with slatted doors and a cable outlet.',
      'وحدة تلفاز منخفضة بأبواب مخططة وفتحة للأسلاك.',
    ],
    bookcase: ['Bookcases', 'مكتبات', 'A bookcase with five deep shelves.', 'مكتبة بخمسة رفوف عميقة.'],
    desk: [
      'Desks',
      'مكاتب',
      'A clear desk with a drawer for the small things.',
      'مكتب بسطح واسع ودرج للأشياء الصغيرة.',
    ],
    ottoman: [
      'Ottomans',
      'بوفات',
      'A round ottoman: footstool, seat and side table in one.',
      'بوف دائري يصلح مسندًا للقدمين ومقعدًا وطاولة.',
    ],
  },
  decor: {
    lantern: [
      'Lanterns',
      'فوانيس',
      'A metal lantern whose coloured panes glow in the evening.',
      'فانوس معدني تتوهج ألواحه الملونة في المساء.',
    ],
    floorlamp: [
      'Lighting',
      'إضاءة',
      'A floor lamp that gives a corner its evening light.',
      'مصباح أرضي يمنح الزاوية ضوء المساء.',
    ],
    tablelamp: [
      'Lighting',
      'إضاءة',
      'A ceramic table lamp with a linen shade.',
      'مصباح طاولة من السيراميك بغطاء من الكتان.',
    ],
    pendant: [
      'Lighting',
      'إضاءة',
      'A domed pendant that gathers the light over the table.',
      'مصباح معلّق بشكل قبة يجمع الضوء فوق الطاولة.',
    ],
    rug: [
      'Rugs',
      'سجاد',
      'A densely woven rug that is soft underfoot.',
      'سجادة كثيفة النسج ناعمة تحت القدمين.',
    ],
    cushion: [
      'Cushions',
      'وسائد',
      'A plump cushion with a hidden zip and its filling included.',
      'وسادة ممتلئة بسحّاب مخفي، والحشوة ضمن السعر.',
    ],
    throw: [
      'Throws',
      'أغطية خفيفة',
      'A warm throw with a hand-knotted fringe.',
      'غطاء دافئ بأهداب معقودة يدويًا.',
    ],
    curtain: ['Curtains', 'ستائر', 'A pair of curtains that soften the sun.', 'ستارتان تخففان ضوء الشمس.'],
    vase: [
      'Vases',
      'مزهريات',
      'A wheel-thrown vase with a soft glaze.',
      'مزهرية مشكّلة على الدولاب بطلاء ناعم.',
    ],
    flowers: [
      'Artificial Flowers',
      'زهور صناعية',
      'Dried-look stems arranged in their own vase.',
      'سيقان بمظهر مجفف منسّقة في مزهريتها.',
    ],
    mirror: ['Mirrors', 'مرايا', 'An arched mirror that opens up the room.', 'مرآة مقوّسة تمنح الغرفة رحابة.'],
    frame: [
      'Wall Art',
      'لوحات جدارية',
      'A framed print on heavy paper.',
      'لوحة مطبوعة على ورق سميك مع إطارها.',
    ],
    plant: [
      'Plants',
      'نباتات',
      'A lush green plant that never needs watering.',
      'نبتة خضراء كثيفة لا تحتاج إلى الري.',
    ],
    basket: [
      'Storage',
      'تخزين',
      'A woven basket for throws, toys and laundry.',
      'سلة منسوجة للأغطية والألعاب والغسيل.',
    ],
    clock: ['Clocks', 'ساعات حائط', 'A silent wall clock with a wooden rim.', 'ساعة حائط صامتة بإطار خشبي.'],
    candle: [
      'Candles',
      'شموع',
      'A scented candle that burns for forty hours.',
      'شمعة معطرة تدوم أربعين ساعة.',
    ],
    diffuser: [
      'Home Fragrance',
      'عطور منزلية',
      'A reed diffuser with a calm, steady scent.',
      'معطر بأعواد يمنح المكان رائحة هادئة ثابتة.',
    ],
    linen: [
      'Bed Linen',
      'مفارش أسرّة',
      'A complete set of bed linen, folded and ready to give.',
      'طقم مفارش كامل، مطوي وجاهز للإهداء.',
    ],
    duvet: [
      'Bed Linen',
      'مفارش أسرّة',
      'A duvet set that makes the bed the best place at home.',
      'طقم لحاف يجعل السرير أجمل مكان في البيت.',
    ],
    towels: [
      'Towels',
      'مناشف',
      'Thick towels that dry quickly and stay soft.',
      'مناشف كثيفة تجف بسرعة وتبقى ناعمة.',
    ],
  },
  kitchen: {
    pan: [
      'Cookware',
      'أواني الطهي',
      'A non-stick pan with an even base and a wooden handle.',
      'مقلاة غير لاصقة بقاعدة متساوية الحرارة ومقبض خشبي.',
    ],
    pot: [
      'Cookware',
      'أواني الطهي',
      'An enamelled pot that goes from the stove to the table.',
      'قدر مطلي ينتقل من الموقد إلى المائدة.',
    ],
    kettle: [
      'Tea & Coffee',
      'الشاي والقهوة',
      'A stovetop kettle with a cool handle.',
      'إبريق للموقد بمقبض لا يسخن.',
    ],
    dallah: [
      'Tea & Coffee',
      'الشاي والقهوة',
      'A polished dallah for Arabic coffee and good company.',
      'دلّة لامعة للقهوة العربية وصحبة طيبة.',
    ],
    mug: [
      'Mugs',
      'أكواب',
      'A stoneware mug that sits well in the hand.',
      'كوب من الحجر المحروق يرتاح في اليد.',
    ],
    plates: [
      'Dinnerware',
      'أطباق المائدة',
      'A dinner set that dresses the table every day.',
      'طقم أطباق يزيّن المائدة كل يوم.',
    ],
    bowls: [
      'Dinnerware',
      'أطباق المائدة',
      'Three bowls that nest into each other.',
      'ثلاثة أوعية تتداخل في بعضها.',
    ],
    glasses: ['Glassware', 'زجاجيات', 'Clear tumblers with a heavy base.', 'كؤوس شفافة بقاعدة ثقيلة.'],
    cutlery: [
      'Cutlery',
      'أدوات المائدة',
      'Cutlery with a good weight and a lasting shine.',
      'أدوات مائدة بوزن متوازن ولمعان يدوم.',
    ],
    canister: [
      'Kitchen Storage',
      'حفظ الطعام',
      'Airtight jars for coffee, rice and spices.',
      'علب محكمة الإغلاق للقهوة والأرز والبهارات.',
    ],
    board: [
      'Kitchen Tools',
      'أدوات المطبخ',
      'A solid board for chopping and serving.',
      'لوح متين للتقطيع والتقديم.',
    ],
    tray: [
      'Serveware',
      'أدوات التقديم',
      'A serving tray with curved handles.',
      'صينية تقديم بمقبضين مقوّسين.',
    ],
    flask: [
      'Bottles & Flasks',
      'مطارات',
      'An insulated bottle that keeps drinks cold all day.',
      'مطارة معزولة تحفظ البرودة طوال اليوم.',
    ],
    lunchbox: [
      'Lunch Boxes',
      'علب طعام',
      'A lunch box with two locks and easy-clean sides.',
      'علبة طعام بقفلين وجوانب سهلة التنظيف.',
    ],
  },
  toys: {
    teddy: [
      'Soft Toys',
      'دمى محشوة',
      'A huggable bear that is soft enough for newborns.',
      'دبدوب ناعم يصلح للعناق حتى لحديثي الولادة.',
    ],
    doll: ['Dolls', 'دمى', 'A rag doll with a dress of her own.', 'دمية قماشية بفستانها الخاص.'],
    toycar: [
      'Toy Cars',
      'سيارات لعب',
      'A sturdy car that runs on its own after one push.',
      'سيارة متينة تنطلق وحدها بدفعة واحدة.',
    ],
    blocks: [
      'Building Toys',
      'ألعاب تركيب',
      'Wooden blocks with smooth edges and happy colours.',
      'مكعبات خشبية بحواف ناعمة وألوان مبهجة.',
    ],
    stacker: [
      'Learning Toys',
      'ألعاب تعليمية',
      'Rings that teach sizes and colours while stacking.',
      'حلقات تعلّم الأحجام والألوان أثناء الترتيب.',
    ],
    ball: [
      'Outdoor Toys',
      'ألعاب خارجية',
      'A light ball for the garden and the beach.',
      'كرة خفيفة للحديقة والشاطئ.',
    ],
    puzzle: [
      'Puzzles',
      'ألعاب تركيب الصور',
      'A chunky puzzle for small hands.',
      'لعبة تركيب بقطع كبيرة للأيدي الصغيرة.',
    ],
    scooter: [
      'Outdoor Toys',
      'ألعاب خارجية',
      'A scooter with a low deck and a foot brake.',
      'سكوتر بقاعدة منخفضة وفرامل للقدم.',
    ],
  },
  nursery: {
    stroller: [
      'Strollers',
      'عربات أطفال',
      'A stroller that folds with one hand and turns on the spot.',
      'عربة أطفال تُطوى بيد واحدة وتدور في مكانها.',
    ],
    carseat: [
      'Car Seats',
      'مقاعد سيارة',
      'A car seat with side protection and a five-point harness.',
      'مقعد سيارة بحماية جانبية وحزام خماسي النقاط.',
    ],
    cot: [
      'Cots',
      'أسرّة أطفال',
      'A solid cot with three mattress heights.',
      'سرير أطفال متين بثلاثة مستويات للمرتبة.',
    ],
    highchair: [
      'High Chairs',
      'كراسي طعام للأطفال',
      'A high chair with a tray that goes in the dishwasher.',
      'كرسي طعام بصينية تُغسل في غسالة الأطباق.',
    ],
    babybottle: [
      'Feeding',
      'الرضاعة',
      'A bottle with a soft teat that eases the start.',
      'زجاجة رضاعة بحلمة ناعمة تسهّل البداية.',
    ],
    pacifier: ['Feeding', 'الرضاعة', 'A light soother with air holes.', 'لهّاية خفيفة بفتحات تهوية.'],
  },
  electronics: {
    phone: [
      'Smartphones',
      'هواتف ذكية',
      'A bright display, a camera for the dark and a battery for the whole day.',
      'شاشة ساطعة وكاميرا تبدع في الظلام وبطارية ليوم كامل.',
    ],
    tablet: [
      'Tablets',
      'أجهزة لوحية',
      'A slim tablet for films, notes and homework.',
      'جهاز لوحي رفيع للأفلام والملاحظات والواجبات.',
    ],
    laptop: [
      'Laptops',
      'حواسيب محمولة',
      'A light laptop that starts at once and lasts through the day.',
      'حاسوب محمول خفيف يعمل فورًا ويرافقك طوال اليوم.',
    ],
    monitor: [
      'Monitors',
      'شاشات حاسوب',
      'A wide monitor with thin edges and true colours.',
      'شاشة عريضة بحواف رفيعة وألوان دقيقة.',
    ],
    tv: [
      'Televisions',
      'تلفزيونات',
      'A 4K television with deep contrast and built-in streaming.',
      'تلفزيون بدقة 4K وتباين عميق وتطبيقات مشاهدة مدمجة.',
    ],
    headphones: [
      'Headphones',
      'سماعات رأس',
      'Wireless headphones that shut the noise out.',
      'سماعات لاسلكية تعزل الضوضاء.',
    ],
    earbuds: [
      'Headphones',
      'سماعات رأس',
      'Small earbuds with a big sound and a pocket-sized case.',
      'سماعات صغيرة بصوت كبير وعلبة بحجم الجيب.',
    ],
    speaker: [
      'Speakers',
      'مكبرات صوت',
      'A portable speaker that fills the room and survives the splash.',
      'مكبر صوت محمول يملأ الغرفة ويتحمل رذاذ الماء.',
    ],
    smartwatch: [
      'Smartwatches',
      'ساعات ذكية',
      'A smartwatch for steps, sleep and messages.',
      'ساعة ذكية للخطوات والنوم والرسائل.',
    ],
    camera: [
      'Cameras',
      'كاميرات',
      'A compact camera with interchangeable lenses.',
      'كاميرا صغيرة بعدسات قابلة للتبديل.',
    ],
    gamepad: [
      'Gaming',
      'ألعاب الفيديو',
      'A wireless controller with precise sticks.',
      'يد تحكم لاسلكية بعصي دقيقة.',
    ],
    fridge: [
      'Refrigerators',
      'ثلاجات',
      'A frost-free refrigerator with four compartments.',
      'ثلاجة بلا تجمد بأربعة أقسام.',
    ],
    washer: [
      'Washing Machines',
      'غسالات',
      'A quiet washing machine with a quick fifteen-minute cycle.',
      'غسالة هادئة ببرنامج سريع مدته خمس عشرة دقيقة.',
    ],
    microwave: [
      'Microwaves',
      'ميكروويف',
      'A microwave with grill and simple controls.',
      'ميكروويف مع شواية وأزرار سهلة.',
    ],
    airfryer: [
      'Small Appliances',
      'أجهزة صغيرة',
      'An air fryer for crisp meals with hardly any oil.',
      'قلاية هوائية لأطباق مقرمشة بزيت يكاد لا يُذكر.',
    ],
    blender: [
      'Small Appliances',
      'أجهزة صغيرة',
      'A strong blender for smoothies, soups and ice.',
      'خلاط قوي للعصائر والشوربات والثلج.',
    ],
    coffeemaker: [
      'Small Appliances',
      'أجهزة صغيرة',
      'An espresso machine that makes the first cup of the day count.',
      'آلة إسبريسو تجعل أول فنجان في اليوم مميزًا.',
    ],
    vacuum: [
      'Vacuum Cleaners',
      'مكانس كهربائية',
      'A cordless vacuum that reaches under every sofa.',
      'مكنسة لاسلكية تصل إلى ما تحت كل كنبة.',
    ],
    iron: [
      'Irons',
      'مكاوي',
      'A steam iron that glides through cotton and linen.',
      'مكواة بخار تنساب على القطن والكتان.',
    ],
    aircon: [
      'Air Conditioners',
      'مكيفات',
      'A split air conditioner that cools fast and runs quietly.',
      'مكيف سبليت يبرّد بسرعة ويعمل بهدوء.',
    ],
    powerbank: [
      'Mobile Accessories',
      'ملحقات الجوال',
      'A slim power bank that charges twice over.',
      'شاحن متنقل رفيع يكفي لشحنتين كاملتين.',
    ],
  },
  gifts: {
    giftcard: [
      'Gift Cards',
      'بطاقات هدايا',
      'An e-gift card that is always the right size.',
      'بطاقة هدية إلكترونية مقاسها مناسب دائمًا.',
    ],
    giftbox: [
      'Gift Sets',
      'أطقم هدايا',
      'A gift set in a ribboned box, ready to hand over.',
      'طقم هدايا في علبة بشريط، جاهز للتقديم.',
    ],
    parcel: [
      'Services',
      'خدمات',
      'A little extra that makes shopping easier.',
      'إضافة صغيرة تجعل التسوق أسهل.',
    ],
  },
};

export const kinds = Object.fromEntries(
  Object.entries(groups).flatMap(([group, rows]) =>
    Object.entries(rows).map(([shape, [en, ar, opening, openingAr]]) => [
      shape,
      { group, type: { en, ar }, opening: { en: opening, ar: openingAr } },
    ]),
  ),
) as Record<ShapeName, Kind>;
