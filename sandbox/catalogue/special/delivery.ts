/** Products with peculiar sellers, deliveries and additions. */
import type { Written } from '../Recipe';

const vendorA = { type: 'DROPSHIP', code: 'V1001', name: 'Casa Mirage' } as const;
const vendorB = { type: 'DROPSHIP', code: 'V1002', name: 'Loom & Lane' } as const;

const kitchen = { concept: 'dovrin', in: 'kitchen-dining' } as const;
const living = { concept: 'dovrin', in: 'furniture-living-sofas' } as const;
const appliance = { concept: 'voltari', in: 'appliances-large' } as const;

/** No product has this code. */
export const unknownCode = '99999900';

export const delivery = {
  largeItem: {
    ...living,
    style: ['sofa', 'Family Evening Sofa', 'كنبة أمسيات العائلة', 2799, 'boucle', 'cream olive'],
    stock: 12,
  },
  /** Riyadh has eight, Jeddah has none left. */
  largeItemTwoWarehouses: {
    ...living,
    style: ['cornersofa', 'Majlis Corner Sofa', 'كنبة زاوية للمجلس', 4999, 'velvet', 'teal'],
    stock: 8,
    warehouses: { RUH1: 8, JED1: 0, DXB1: 5 },
  },
  dropShip: {
    ...kitchen,
    style: ['vase', 'Mirage Glass Vase', 'مزهرية ميراج الزجاجية', 189, 'glass', 'turquoise'],
    delivery: { vendor: vendorA, storeFulfilled: false },
  },
  dropShipSecondVendor: {
    ...kitchen,
    style: ['basket', 'Loom Storage Basket', 'سلة تخزين منسوجة', 149, 'rattan', 'camel'],
    delivery: { vendor: vendorB, storeFulfilled: false },
  },
  dropShipNotReturnable: {
    ...kitchen,
    style: ['frame', 'Made to Order Print', 'لوحة تُطبع عند الطلب', 259, 'paper', 'maroon'],
    delivery: { vendor: vendorA, storeFulfilled: false, returnable: false },
  },
  marketplace: {
    concept: 'zento',
    in: 'women-accessories-jewellery',
    style: ['necklace', 'Marketplace Pearl Necklace', 'قلادة لؤلؤ من بائع آخر', 249, 'gold', 'gold'],
    delivery: { vendor: { type: 'MARKETPLACE', code: 'M2001', name: 'Pearl District' } },
  },
  concession: {
    concept: 'zento',
    in: 'men-accessories',
    style: ['watch', 'Concession Watch', 'ساعة من ركن الشريك', 449, 'leather', 'navy'],
    delivery: { vendor: { type: 'CONLOC', code: 'C3001', name: 'Tempora' } },
  },
  concessionWithoutName: {
    concept: 'zento',
    in: 'men-accessories',
    style: ['sunglasses', 'Partner Sunglasses', 'نظارة شمسية من شريك', 199, 'plastic', 'brown'],
    delivery: { vendor: { type: 'CONLOC', code: 'C3002', name: '' } },
  },
  storeFulfilled: {
    concept: 'zento',
    in: 'men-clothing-shirts',
    style: ['shirt', 'Five Hour Delivery Shirt', 'قميص التوصيل خلال خمس ساعات', 119, 'cotton', 'white'],
    stock: 40,
    delivery: { storeFulfilled: true, clickAndCollect: true },
  },
  notReturnable: {
    concept: 'zento',
    in: 'women-clothing-loungewear',
    style: ['socks', 'Hygiene Sealed Socks', 'جوارب مختومة', 29, 'cotton', 'pink'],
    delivery: { returnable: false },
  },
  international: {
    concept: 'zento',
    in: 'women-accessories-scarves',
    style: ['scarf', 'World Traveller Scarf', 'وشاح يسافر معك', 89, 'silk', 'turquoise:geo'],
    discount: 0,
    delivery: { international: true },
  },
  localOnly: {
    concept: 'zento',
    in: 'beauty-fragrance-perfume',
    style: ['perfume', 'Local Delivery Perfume', 'عطر للتوصيل المحلي فقط', 189, 'scent', 'teal'],
    sizes: 'none',
    delivery: { international: false },
  },
  noCashOnDelivery: {
    concept: 'voltari',
    in: 'mobiles-phones',
    style: ['phone', 'Aurvio X2 Fold', 'أورفيو X2 القابل للطي', 5499, 'device', 'black'],
    instalments: true,
    delivery: { cashOnDelivery: false },
  },
  pickUpOnly: {
    ...appliance,
    style: ['fridge', 'Outlet Refrigerator', 'ثلاجة من الأوتلت', 1999, 'steel', 'silver'],
    delivery: { pickUpOnly: true, clickAndCollect: true },
  },
  preOrder: {
    concept: 'voltari',
    in: 'gaming',
    style: ['gamepad', 'Next Wave Controller', 'يد تحكم الجيل القادم', 329, 'device', 'teal'],
    delivery: { preOrderDays: 21, clickAndCollect: false },
  },
  discontinued: {
    concept: 'zento',
    in: 'men-clothing-jackets',
    style: ['jacket', 'Archive Bomber Jacket', 'جاكيت بومبر من الأرشيف', 199, 'sport', 'maroon'],
    stock: 0,
    discontinued: true,
  },
  /** Still in stock, but no longer sold. */
  withdrawn: {
    concept: 'zento',
    in: 'men-clothing-jackets',
    style: ['jacket', 'Recalled Rain Jacket', 'جاكيت مطر مسحوب من البيع', 149, 'sport', 'teal'],
    stock: 6,
    warrantyYears: 1,
    discontinued: true,
  },
  liveStock: {
    ...appliance,
    style: ['washer', 'Live Stock Washer', 'غسالة بمخزون مباشر', 1599, 'steel', 'charcoal'],
    stock: 7,
    liveStock: 'withToken',
  },
  liveStockWithoutToken: {
    ...appliance,
    style: ['aircon', 'Live Stock Air Conditioner', 'مكيف بمخزون مباشر', 1899, 'plastic', 'silver'],
    stock: 4,
    liveStock: 'withoutToken',
  },
  householdPriceRange: {
    concept: 'dovrin',
    in: 'bedbath-linen',
    style: ['linen', 'Egyptian Cotton Bed Linen', 'مفارش من القطن المصري', 249, 'percale', 'ivory'],
    discount: 15,
    sizes: 'bed',
    sizePrices: [249, 329, 399],
  },

  appliance: {
    ...appliance,
    style: ['washer', 'Norvik Quiet Wash 10 kg', 'غسالة نورفيك الهادئة 10 كغ', 2299, 'steel', 'white'],
    stock: 15,
    warrantyYears: 2,
    references: [
      { kind: 'WARRANTY', to: ['warrantyTwoYears', 'warrantyFourYears'] },
      { kind: 'CARE_PLAN', to: ['carePlan'] },
      { kind: 'FREE_GIFT', to: ['freeGift'] },
    ],
  },
  /** The long warranty is sold with its dearer forms only. */
  coveredPhone: {
    concept: 'voltari',
    in: 'mobiles-phones',
    style: ['phone', 'Aurvio X3 Smartphone', 'هاتف أورفيو X3 الذكي', 1799, 'device', 'black sky'],
    sizePrices: [1799, 1999, 2499],
    discount: 0,
    colourNames: [
      ['Midnight Black', 'أسود منتصف الليل'],
      ['Morning Sky', 'سماء الصباح'],
    ],
    stock: 12,
    warrantyYears: 1,
    employeePrice: true,
    references: [
      { kind: 'WARRANTY', to: ['warrantyTwoYears', 'warrantyFourYears'] },
      { kind: 'CARE_PLAN', to: ['carePlan'] },
      { kind: 'FREE_GIFT', to: ['freeGift'] },
    ],
  },
  warrantyTwoYears: {
    concept: 'voltari',
    in: 'services',
    style: ['parcel', 'Extended Warranty, 2 Years', 'ضمان ممتد لسنتين', 149, 'digital', 'blue'],
    item: 'service',
    discount: 0,
    stock: 999,
    delivery: { virtual: true },
  },
  warrantyFourYears: {
    concept: 'voltari',
    in: 'services',
    style: ['parcel', 'Extended Warranty, 4 Years', 'ضمان ممتد لأربع سنوات', 249, 'digital', 'navy'],
    item: 'service',
    discount: 0,
    stock: 999,
    delivery: { virtual: true },
  },
  carePlan: {
    concept: 'voltari',
    in: 'services',
    style: ['parcel', 'Installation & Care Plan', 'خطة التركيب والعناية', 99, 'digital', 'teal'],
    item: 'service',
    discount: 0,
    stock: 999,
    delivery: { virtual: true },
  },
  freeGift: {
    concept: 'voltari',
    in: 'appliances-small',
    style: ['iron', 'Gift Steam Iron', 'مكواة بخار هدية', 99, 'device', 'sky'],
    discount: 0,
    stock: 30,
  },
  membership: {
    concept: 'voltari',
    in: 'services',
    style: ['giftcard', 'Crestle Membership, 1 Year', 'عضوية كريستل لسنة', 199, 'digital', 'navy'],
    item: 'membership',
    description: {
      en: 'A year of member prices and free delivery.',
      ar: 'سنة من أسعار الأعضاء والتوصيل المجاني.',
    },
    highlights: [{ en: 'Sales a day before all others', ar: 'التخفيضات قبل الجميع بيوم' }],
    discount: 0,
    sizes: 'none',
    stock: 999,
    delivery: { threshold: 1 },
  },

  giftCard: {
    concept: 'zento',
    in: 'gift-cards',
    style: ['giftcard', 'Zento E-Gift Card', 'بطاقة هدية زينتو الإلكترونية', 50, 'digital', 'maroon teal'],
    item: 'egiftcard',
    discount: 0,
    stock: 999,
    offers: [
      {
        code: 'GIFT10',
        kind: 'cashback',
        title: { en: '10% cashback on gift cards', ar: 'استرداد نقدي 10% على بطاقات الهدايا' },
      },
    ],
    colourNames: [
      ['Celebration', 'احتفال'],
      ['Thank You', 'شكرًا'],
    ],
    choices: ['Theme', 'Amount'],
    sizes: 'amount',
    sizePrices: [50, 100, 250, 500],
  },
  secondGiftCard: {
    concept: 'dovrin',
    in: 'gift-cards',
    style: ['giftcard', 'Dovrin E-Gift Card', 'بطاقة هدية دوفرين الإلكترونية', 50, 'digital', 'purple'],
    item: 'egiftcard',
    discount: 0,
    stock: 999,
    colourNames: [['New Home', 'بيت جديد']],
    choices: ['Theme', 'Amount'],
    sizes: 'amount',
    sizePrices: [50, 100, 250, 500],
  },

  bundle: {
    concept: 'korvi',
    in: 'kitchen-table',
    style: ['plates', 'Table for Four Bundle', 'مجموعة مائدة لأربعة', 299, 'ceramic', 'white'],
    discount: 0,
    stock: 7,
    item: 'composite',
    parts: {
      sumsUp: true,
      of: [
        { product: 'coloursOnly', quantity: 2 },
        { product: 'oneReview', quantity: 2 },
        { product: 'noReviews', quantity: 1 },
      ],
    },
  },
  bundleOfNine: {
    concept: 'dovrin',
    in: 'furniture-bedroom',
    style: ['bed', 'Complete Bedroom Package', 'غرفة نوم كاملة', 6999, 'velvet', 'mauve'],
    sizes: 'none',
    stock: 4,
    item: 'composite',
    parts: {
      sumsUp: false,
      of: [
        'infographics',
        'householdPriceRange',
        'futureCredit',
        'sizeReferences',
        'dropShip',
        'dropShipSecondVendor',
        'thousands',
        'reducedBy5',
        'standard',
      ].map((product) => ({ product, quantity: 1 })),
    },
  },
  /** Shown as a whole, but each part goes into the basket by itself. */
  packageOnly: {
    concept: 'dovrin',
    in: 'furniture-bedroom',
    style: ['wardrobe', 'Dressing Corner Package', 'مجموعة ركن الملابس', 1599, 'velvet', 'sage'],
    discount: 0,
    stock: 9,
    item: 'composite',
    soldInParts: true,
    parts: {
      sumsUp: true,
      of: [
        { product: 'thousands', quantity: 1 },
        { product: 'noReviews', quantity: 2 },
        { product: 'futureCredit', quantity: 1 },
      ],
    },
  },
  /** A package that costs less than its parts. */
  packageAtOwnPrice: {
    concept: 'dovrin',
    in: 'furniture-bedroom',
    style: ['nightstand', 'Good Night Package', 'مجموعة ليلة هانئة', 999, 'velvet', 'sage'],
    discount: 0,
    stock: 9,
    item: 'composite',
    soldInParts: true,
    parts: {
      sumsUp: false,
      of: [
        { product: 'thousands', quantity: 1 },
        { product: 'noReviews', quantity: 2 },
      ],
    },
  },
  completeTheLook: {
    concept: 'zento',
    in: 'women-clothing-dresses',
    style: ['maxidress', 'Head to Toe Maxi Dress', 'فستان ماكسي لإطلالة كاملة', 229, 'crepe', 'teal sand'],
    stock: 20,
    references: [
      {
        kind: 'COMPLETE_THE_COLLECTION',
        to: ['oneSize', 'coloursOnly', 'sponsored', 'secondSponsored', 'soldOutOneSize', 'dropShip'],
      },
    ],
  },
  /** Four pieces, one of them unknown to the search. */
  completeTheRoom: {
    ...living,
    style: ['armchair', 'Corner Set Armchair', 'كرسي ركن متكامل', 1399, 'velvet', 'rust'],
    stock: 9,
    references: [
      {
        kind: 'COMPLETE_THE_COLLECTION',
        to: ['sizeReferences', 'standard', 'flashSaleWithoutQuantity', unknownCode],
      },
    ],
  },
} satisfies Record<string, Written>;
