/** Products that are cheaper together. */
import type { Recipe } from '../Recipe';

const shirt = {
  concept: 'zento',
  in: 'men-clothing-shirts',
  shape: 'shirt',
  price: 99,
  discount: 0,
} as const;

const mixAndMatch: Pick<Recipe, 'offers' | 'stock'> = {
  stock: 25,
  offers: [
    {
      code: 'MIXMATCH',
      kind: 'crossSelling',
      title: { en: 'Buy 2 for AED 149', ar: 'قطعتان بسعر 149 درهمًا' },
      invitation: {
        en: 'Add another piece and pay AED 149 for both',
        ar: 'أضف قطعة أخرى وادفع 149 درهمًا للقطعتين',
      },
      category: 'znedits-value-mix',
    },
  ],
};

const eveningOut = (quantity: number): Pick<Recipe, 'concept' | 'discount' | 'stock' | 'offers'> => ({
  concept: 'zento',
  discount: 0,
  stock: 18,
  offers: [
    {
      code: 'EVENINGOUT',
      kind: 'promotion',
      title: { en: 'Evening set, 20% off', ar: 'طقم السهرة بخصم 20%' },
      category: 'znedits-value-together',
      together: { quantity, percent: 20 },
    },
  ],
});

export const offers = {
  crossSelling: {
    ...shirt,
    ...mixAndMatch,
    name: ['Mix & Match Shirt', 'قميص اختر ونسّق'],
    material: 'cotton',
    colours: 'sky:pinstripes',
  },
  crossSellingWhite: {
    ...shirt,
    ...mixAndMatch,
    name: ['Mix & Match White Shirt', 'قميص أبيض اختر ونسّق'],
    material: 'cotton',
    colours: 'white',
  },
  crossSellingLinen: {
    ...shirt,
    ...mixAndMatch,
    name: ['Mix & Match Linen Shirt', 'قميص كتان اختر ونسّق'],
    material: 'linen',
    colours: 'sand',
  },
  crossSellingDenim: {
    ...shirt,
    ...mixAndMatch,
    name: ['Mix & Match Denim Shirt', 'قميص جينز اختر ونسّق'],
    material: 'denim',
    colours: 'indigo',
  },
  crossSellingDots: {
    ...shirt,
    ...mixAndMatch,
    name: ['Mix & Match Dotted Shirt', 'قميص منقّط اختر ونسّق'],
    material: 'cotton',
    colours: 'navy:dots',
    references: [{ kind: 'COMPLETE_THE_COLLECTION', to: ['oneSize', 'coloursOnly'] }],
  },
  crossSellingOlive: {
    ...shirt,
    ...mixAndMatch,
    name: ['Mix & Match Olive Shirt', 'قميص زيتي اختر ونسّق'],
    material: 'cotton',
    colours: 'olive',
  },
  crossSellingFloral: {
    ...shirt,
    ...mixAndMatch,
    name: ['Mix & Match Floral Shirt', 'قميص مزهّر اختر ونسّق'],
    material: 'viscose',
    colours: 'coral:floral',
  },
  crossSellingBlack: {
    ...shirt,
    ...mixAndMatch,
    name: ['Mix & Match Black Shirt', 'قميص أسود اختر ونسّق'],
    material: 'cotton',
    colours: 'black',
  },
  togetherClutch: {
    ...eveningOut(1),
    in: 'women-accessories-bags',
    shape: 'clutch',
    name: ['Evening Out Clutch', 'حقيبة كلتش للسهرة'],
    price: 99,
    material: 'satin',
    colours: 'gold silver',
  },
  togetherBracelets: {
    ...eveningOut(2),
    in: 'women-accessories-jewellery',
    shape: 'bracelet',
    name: ['Evening Out Bracelet', 'إسوارة للسهرة'],
    price: 49,
    material: 'gold',
    colours: 'gold',
  },
  togetherHeels: {
    ...eveningOut(1),
    in: 'women-shoes-heels',
    shape: 'heel',
    name: ['Evening Out Heels', 'حذاء سهرة بكعب'],
    price: 159,
    material: 'satin',
    colours: 'black',
  },
  /** An offer without any product to combine it with. */
  crossSellingEmpty: {
    concept: 'zento',
    in: 'men-accessories',
    shape: 'belt',
    name: ['Last of Its Kind Belt', 'حزام آخر قطعة من نوعه'],
    price: 79,
    material: 'leather',
    colours: 'brown',
    discount: 0,
    stock: 13,
    offers: [
      {
        code: 'BELTPLUS',
        kind: 'crossSelling',
        title: { en: 'Buy 2, Save 20%', ar: 'اشترِ قطعتين ووفّر 20%' },
        category: 'znedits-season-soon',
      },
    ],
  },
} satisfies Record<string, Recipe>;
