/** Category names, and the collections that gather products from all shelves. */
import type { Product, Text } from './types';

/**
 * Stands above both tables because they call it while the module loads. For a path, category()
 * takes the collection's name first, then the entry for the whole path, then the one for its last
 * word: "baby-care" gives Baby Care, while another path ending in "care" gives Shoe Care & More. A
 * path with none of the three makes category() throw, as it reads the name at once for the
 * description.
 */
const t = (en: string, ar: string): Text => ({ en, ar });

/** Names by the last word of a category's path, or by the whole path where needed. */
export const categoryNames: Record<string, Text> = {
  women: t('Women', 'نساء'),
  men: t('Men', 'رجال'),
  kids: t('Kids', 'أطفال'),
  girls: t('Girls', 'بنات'),
  boys: t('Boys', 'أولاد'),
  baby: t('Baby', 'مواليد'),
  mother: t('Mother', 'الأم'),
  beauty: t('Beauty', 'الجمال'),
  home: t('Home', 'المنزل'),
  clothing: t('Clothing', 'ملابس'),
  shoes: t('Shoes', 'أحذية'),
  accessories: t('Accessories', 'إكسسوارات'),
  bags: t('Bags', 'حقائب'),
  dresses: t('Dresses', 'فساتين'),
  tops: t('Tops', 'توبات'),
  loungewear: t('Loungewear', 'ملابس منزلية'),
  sportswear: t('Sportswear', 'ملابس رياضية'),
  abayas: t('Abayas & Kaftans', 'عبايات وقفاطين'),
  trousers: t('Trousers & Jeans', 'بناطيل وجينز'),
  skirts: t('Skirts', 'تنانير'),
  knitwear: t('Knitwear & Coats', 'كنزات ومعاطف'),
  heels: t('Heels', 'كعب عالٍ'),
  flats: t('Flats & Sandals', 'فلات وصنادل'),
  jewellery: t('Jewellery & Watches', 'مجوهرات وساعات'),
  scarves: t('Scarves & Sunglasses', 'أوشحة ونظارات'),
  tshirts: t('T-Shirts & Polos', 'تيشيرتات وبولو'),
  shirts: t('Shirts', 'قمصان'),
  jackets: t('Jackets & Hoodies', 'جاكيتات وهوديات'),
  kanduras: t('Kanduras', 'كنادير'),
  nightwear: t('Nightwear', 'ملابس نوم'),
  sneakers: t('Sneakers & More', 'سنيكرز والمزيد'),
  toys: t('Toys', 'ألعاب'),
  school: t('Back to School', 'العودة إلى المدرسة'),
  makeup: t('Make-up', 'مكياج'),
  lips: t('Lips, Eyes & Nails', 'الشفاه والعيون والأظافر'),
  fragrance: t('Fragrance', 'عطور'),
  perfume: t('Perfumes & Oils', 'عطور وزيوت'),
  skincare: t('Skincare', 'العناية بالبشرة'),
  face: t('Face & Body', 'الوجه والجسم'),
  kitchen: t('Kitchen', 'المطبخ'),
  dining: t('Dining', 'المائدة'),
  bedroom: t('Bedroom', 'غرفة النوم'),
  linen: t('Bed & Bath Linen', 'مفارش ومناشف'),
  living: t('Living Room', 'غرفة الجلوس'),
  decor: t('Decor', 'ديكور'),
  bottoms: t('Bottoms', 'بناطيل وتنانير'),
  denim: t('Denim', 'جينز'),
  sport: t('Sport', 'رياضة'),
  fashion: t('Fashion', 'أزياء'),
  fine: t('Fine Jewellery', 'مجوهرات راقية'),
  hair: t('Hair & Body', 'الشعر والجسم'),
  sports: t('Sports Shoes', 'أحذية رياضية'),
  formal: t('Formal', 'رسمي'),
  casual: t('Casual', 'كاجوال'),
  boots: t('Boots', 'أحذية بوت'),
  care: t('Shoe Care & More', 'العناية بالأحذية والمزيد'),
  furniture: t('Furniture', 'أثاث'),
  sofas: t('Sofas & Armchairs', 'كنب وكراسي'),
  tables: t('Tables & Units', 'طاولات ووحدات'),
  lighting: t('Lighting', 'إضاءة'),
  textiles: t('Rugs, Cushions & Curtains', 'سجاد ووسائد وستائر'),
  outdoor: t('Outdoor', 'الجلسات الخارجية'),
  accents: t('Accents', 'لمسات ديكور'),
  bedbath: t('Bed & Bath', 'السرير والحمام'),
  cooking: t('Cooking', 'الطهي'),
  table: t('Table', 'المائدة'),
  family: t('Family Shoes', 'أحذية العائلة'),
  basics: t('Home Basics', 'أساسيات المنزل'),
  play: t('Play', 'اللعب'),
  bodysuits: t('Bodysuits', 'بدلات داخلية'),
  sleepwear: t('Sleepwear', 'ملابس نوم'),
  gear: t('Gear', 'مستلزمات'),
  travel: t('Strollers & Car Seats', 'عربات ومقاعد سيارة'),
  nursery: t('Nursery', 'غرفة الطفل'),
  feeding: t('Feeding', 'الرضاعة والطعام'),
  bath: t('Bath', 'الاستحمام'),
  gifts: t('Gift Sets', 'أطقم هدايا'),
  gift: t('Gifts', 'هدايا'),
  cards: t('E-Gift Cards', 'بطاقات هدايا إلكترونية'),
  services: t('Services', 'خدمات'),
  electronics: t('Electronics', 'إلكترونيات'),
  mobiles: t('Mobiles', 'جوالات'),
  phones: t('Smartphones', 'هواتف ذكية'),
  wearables: t('Wearables', 'أجهزة قابلة للارتداء'),
  computers: t('Computers', 'حواسيب'),
  laptops: t('Laptops & Tablets', 'حواسيب محمولة ولوحية'),
  tvaudio: t('TV & Audio', 'تلفزيونات وصوتيات'),
  televisions: t('Televisions', 'تلفزيونات'),
  sound: t('Sound', 'صوتيات'),
  gaming: t('Gaming & Cameras', 'ألعاب وكاميرات'),
  appliances: t('Appliances', 'أجهزة منزلية'),
  large: t('Large Appliances', 'أجهزة كبيرة'),
  small: t('Small Appliances', 'أجهزة صغيرة'),
  light: t('Smart Lighting', 'إضاءة ذكية'),
  'baby-clothing': t('Baby Clothing', 'ملابس مواليد'),
  'baby-care': t('Baby Care', 'العناية بالطفل'),
  'home-light': t('Smart Lighting', 'إضاءة ذكية'),
  edits: t('The Edit', 'مختاراتنا'),
  season: t('This Season', 'هذا الموسم'),
  occasion: t('Occasions', 'مناسبات'),
  value: t('Great Value', 'قيمة ممتازة'),
  'edits-value-all': t('Everything', 'كل شيء'),
};

/**
 * A row is applied by collect() to Zento's goods that are in stock, not discontinued and priced
 * above 0. It ranks them with `order`, sorts upwards with ties settled by id, drops repeated
 * prices if asked, and cuts the list at `size`. The cut can't add anything: if too few products
 * qualify, the list is shorter than its size says, so check the supply when you raise a size or
 * narrow a test. A size of 0 still creates the category, just with no products.
 */
export interface CollectionRow {
  /**
   * Takes precedence over categoryNames for the same path and also appears in the category's
   * description.
   */
  name: Text;
  /** Exact number of products. */
  size: number;
  /** Best first; products without a number stay out. */
  order: (product: Product) => number | undefined;
  /** No two products with the same price. */
  distinctPrices?: boolean;
}

/**
 * Ranks sort upwards, so a product added 2 days ago comes before one added 30 days ago. Nothing is
 * left out.
 */
const newest = ({ addedDaysAgo }: Product) => addedDaysAgo;
/**
 * Negative because the lowest rank comes first: 120 reviews give -120 and go ahead of 15 reviews
 * with -15. Products without reviews rank last but stay in.
 */
const loved = ({ rating }: Product) => -rating.count;
/**
 * Looks at the first category alone. That stays the product's original one while collections are
 * being filled, because shelving appends new codes at the end. Other products get undefined and
 * not 0, since 0 is a valid rank and would let them in behind the reviewed ones.
 */
const wears = (product: Product) =>
  product.categories[0] === 'znwomen' || product.categories[0] === 'znmen' ? loved(product) : undefined;
/**
 * Serves both as a rank, cheapest first, and as a value to test. It is the same price in the
 * Emirates by which collect() recognises duplicates for `distinctPrices`, so both speak of the
 * same amount.
 */
const costs = ({ prices }: Product) => prices.ae.now;
/**
 * Makes an order function out of a condition: products that fail it get undefined and drop out,
 * the rest are ranked by `order`, or by number of reviews if none is given. In "Around 100" a
 * price of 99 is refused, 100 ranks 0, and 95 and 105 both rank 5, so their ids decide which comes
 * first. Both can stay, because their prices differ; of two products at 105 just the one with the
 * lower id does.
 */
const only =
  (test: (product: Product) => boolean, order = loved) =>
  (product: Product) =>
    test(product) ? order(product) : undefined;

/** Lists of every length that a listing must handle. All have Zento goods. */
export const collectionRows: Record<string, CollectionRow> = {
  'edits-season-new': { name: t('New In', 'وصل حديثًا'), size: 65, order: newest },
  'edits-season-trending': { name: t('Trending Now', 'الأكثر رواجًا'), size: 40, order: loved },
  'edits-season-summer': { name: t('Summer Wardrobe', 'خزانة الصيف'), size: 28, order: wears },
  'edits-season-soon': { name: t('Coming Soon', 'قريبًا'), size: 0, order: newest },
  'edits-occasion-eid': {
    name: t('The Eid Edit', 'مختارات العيد'),
    size: 21,
    order: only(({ shape }) =>
      ['abaya', 'kaftan', 'kandura', 'maxidress', 'perfume', 'attar', 'dallah', 'heel', 'clutch'].includes(
        shape,
      ),
    ),
  },
  'edits-occasion-office': {
    name: t('Office Hours', 'ساعات العمل'),
    size: 20,
    order: only(({ shape }) =>
      ['shirt', 'trousers', 'blazer', 'blouse', 'tote', 'loafer', 'belt', 'heel', 'watch', 'skirt'].includes(
        shape,
      ),
    ),
  },
  'edits-occasion-host': {
    name: t('Guests Are Coming', 'الضيوف قادمون'),
    size: 13,
    order: only(({ categories }) => categories[0] === 'znhome'),
  },
  'edits-occasion-wedding': {
    name: t('Wedding Guest', 'ضيفة الزفاف'),
    size: 8,
    order: only(({ material }) => /satin|crêpe/i.test(material.en)),
  },
  'edits-value-linen': {
    name: t('The Linen Shop', 'ركن الكتان'),
    size: 9,
    order: only(({ material }) => /linen/i.test(material.en)),
  },
  'edits-value-gifts': {
    name: t('Little Gifts', 'هدايا صغيرة'),
    size: 6,
    order: only((product) => costs(product) > 20, costs),
  },
  'edits-value-limited': {
    name: t('Gold Edit', 'المختارات الذهبية'),
    size: 5,
    order: only(({ colours }) => colours[0].ink === 'gold'),
  },
  'edits-value-last': {
    name: t('Last Chance', 'الفرصة الأخيرة'),
    size: 3,
    order: only(({ discount }) => discount === 30),
  },
  'edits-value-oneprice': {
    name: t('Everything at 49', 'كل شيء بـ 49'),
    size: 6,
    order: only((product) => costs(product) === 49 && product.discount === 0),
  },
  'edits-value-mix': {
    name: t('Mix & Match Shirts', 'قمصان اختر ونسّق'),
    size: 8,
    order: only(({ offers }) => offers.some(({ code }) => code === 'MIXMATCH')),
  },
  'edits-value-together': {
    name: t('Better Together', 'أجمل معًا'),
    size: 3,
    order: only(({ offers }) => offers.some(({ together }) => together)),
  },
  'edits-value-around100': {
    name: t('Around 100', 'حوالي 100'),
    size: 10,
    distinctPrices: true,
    order: only(
      (product) => costs(product) !== 99,
      (product) => Math.abs(costs(product) - 100),
    ),
  },
};
