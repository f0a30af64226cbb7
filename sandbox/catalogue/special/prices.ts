/** Products with peculiar prices, offers, badges, pictures and reviews. */
import { badge } from '../badges';
import type { Written } from '../Recipe';

const women = { concept: 'zento', in: 'women-clothing-tops' } as const;
const home = { concept: 'zento', in: 'home-living-decor' } as const;

export const prices = {
  priceZero: {
    ...home,
    style: [
      'parcel',
      'Reusable Shopping Bag Voucher',
      'قسيمة حقيبة تسوق قابلة للاستعمال',
      0,
      'canvas',
      'sand',
    ],
    discount: 0,
    stock: 100,
  },
  /** 1,299 reduced to 1,099. */
  thousands: {
    concept: 'dovrin',
    in: 'furniture-living-sofas',
    style: ['armchair', 'Reading Corner Armchair', 'كرسي زاوية القراءة', 1299, 'boucle', 'cream teal'],
    stock: 11,
    discount: 15,
    prices: { ae: { was: 1299, now: 1099, employee: 0 } },
  },
  employeePrice: {
    ...women,
    style: ['blouse', 'Team Favourite Blouse', 'بلوزة يفضلها فريقنا', 100, 'satin', 'teal ivory'],
    discount: 0,
    stock: 22,
    employeePrice: true,
  },
  reducedBy5: {
    ...women,
    style: ['tshirt', 'Five Percent T-Shirt', 'تيشيرت بخصم خمسة بالمئة', 40, 'cotton', 'mint'],
    discount: 5,
  },
  reducedBy30: {
    ...women,
    in: 'women-clothing-skirts',
    style: ['skirt', 'End of Season Skirt', 'تنورة نهاية الموسم', 120, 'viscose', 'maroon'],
    discount: 30,
  },
  flashSale: {
    ...home,
    style: ['candle', 'Flash Sale Candle', 'شمعة العرض السريع', 45, 'wax', 'rose'],
    discount: 30,
    stock: 2,
    flashSale: { startsInHours: -2, endsInHours: 6, initial: 20, remaining: 2 },
  },
  flashSaleEnded: {
    ...home,
    style: ['mug', 'Yesterday’s Deal Mug', 'كوب عرض الأمس', 25, 'ceramic', 'green'],
    discount: 0,
    flashSale: { startsInHours: -30, endsInHours: -6, initial: 50, remaining: 12 },
  },
  flashSaleWithoutQuantity: {
    ...home,
    style: ['cushion', 'Midnight Deal Cushion', 'وسادة عرض منتصف الليل', 55, 'softVelvet', 'navy'],
    discount: 25,
    flashSale: { startsInHours: -1, endsInHours: 3, initial: 0, remaining: 0 },
  },
  badgesInEveryCorner: {
    ...women,
    in: 'women-clothing-dresses',
    style: ['dress', 'Much Awarded Dress', 'الفستان الحائز على الإعجاب', 179, 'organic', 'sage:floral'],
    discount: 15,
    badges: [
      badge('new'),
      badge('limited'),
      badge('organic'),
      badge('express'),
      badge('exclusive', { visible: false }),
      badge('last'),
    ],
  },
  sponsored: {
    ...women,
    in: 'women-accessories-bags',
    style: ['handbag', 'Sponsored Satchel', 'حقيبة يد مميزة', 199, 'vegan', 'camel'],
    sponsored: true,
  },
  secondSponsored: {
    ...women,
    in: 'women-shoes-heels',
    style: ['heel', 'Spotlight Heels', 'حذاء كعب تحت الضوء', 149, 'satin', 'fuchsia'],
    sponsored: true,
  },
  cashback: {
    concept: 'voltari',
    in: 'tvaudio-sound',
    style: ['speaker', 'Cashback Speaker', 'مكبر صوت مع استرداد نقدي', 399, 'device', 'navy'],
    offers: [{ code: 'CASHBACK10', kind: 'cashback', title: { en: '10% Cashback', ar: 'استرداد نقدي 10%' } }],
  },
  futureCredit: {
    concept: 'dovrin',
    in: 'bedbath-linen',
    style: ['duvet', 'Credit Back Duvet Set', 'طقم لحاف مع رصيد لاحق', 399, 'percale', 'mauve'],
    offers: [
      {
        code: 'CREDIT50',
        kind: 'futureCredit',
        title: { en: 'Get AED 50 for your next order', ar: 'احصل على 50 درهمًا لطلبك القادم' },
      },
    ],
  },
  promotion: {
    ...women,
    style: ['tshirt', 'Three for Two T-Shirt', 'تيشيرت ثلاثة بسعر اثنين', 39, 'cotton', 'black white'],
    offers: [
      {
        code: 'THREEFORTWO',
        kind: 'promotion',
        title: { en: 'Buy 2 Get 1 Free', ar: 'اشترِ قطعتين واحصل على الثالثة مجانًا' },
      },
    ],
  },
  videoFirst: {
    ...women,
    in: 'women-clothing-dresses',
    style: ['maxidress', 'Film Star Maxi Dress', 'فستان ماكسي في الفيديو', 219, 'satin', 'red'],
    media: ['video', 'image', 'image', 'image'],
  },
  videoThird: {
    concept: 'voltari',
    in: 'appliances-small',
    style: ['coffeemaker', 'Barista Coffee Machine', 'آلة قهوة الباريستا', 1299, 'device', 'charcoal'],
    media: ['image', 'image', 'video', 'image'],
  },
  infographics: {
    concept: 'dovrin',
    in: 'furniture-bedroom',
    style: ['bed', 'Storage Bed', 'سرير مع تخزين', 3299, 'boucle', 'grey'],
    stock: 12,
    media: ['image', 'infographic', 'infographic', 'image', 'image'],
  },
  withoutPictures: {
    ...home,
    style: ['frame', 'Artist’s Surprise Print', 'لوحة مفاجأة الفنان', 89, 'paper', 'sand'],
    discount: 30,
    media: [],
  },
  noReviews: {
    ...home,
    style: ['tray', 'Fresh Arrival Tray', 'صينية وصلت حديثًا', 79, 'brass', 'gold'],
    discount: 5,
    prices: { kw: { was: 7.9, now: 7.5, employee: 0 } },
    reviewCount: 0,
    stock: 16,
  },
  oneReview: {
    ...home,
    style: ['bowls', 'Once Reviewed Bowls', 'أوعية بتقييم واحد', 65, 'ceramic', 'coral'],
    reviewCount: 1,
    stock: 14,
  },
  twelveReviews: {
    concept: 'zento',
    in: 'men-shoes-sneakers',
    style: ['sneaker', 'Talked About Sneakers', 'حذاء سنيكرز يتحدث عنه الجميع', 189, 'vegan', 'white'],
    reviewCount: 12,
  },
  addedToday: {
    ...women,
    style: ['blouse', 'Just Landed Blouse', 'بلوزة وصلت اليوم', 109, 'chiffon', 'lilac'],
    addedDaysAgo: 0,
  },
  addedYesterday: {
    ...women,
    style: ['shirt', 'Day Old Shirt', 'قميص وصل أمس', 99, 'cotton', 'pink'],
    addedDaysAgo: 1,
  },
  addedLastWeek: {
    ...women,
    style: ['tank', 'Week Old Vest Top', 'توب وصل الأسبوع الماضي', 35, 'stretch', 'coral'],
    addedDaysAgo: 7,
  },
  addedLastMonth: {
    ...women,
    style: ['longtee', 'Month Old Top', 'توب وصل الشهر الماضي', 49, 'jersey', 'olive'],
    addedDaysAgo: 30,
  },
} satisfies Record<string, Written>;
