/** Products that are cheaper together. */
import type { Written } from '../Recipe';

const shirt = {
  concept: 'zento',
  in: 'men-clothing-shirts',
  discount: 0,
} as const;

const mixAndMatch: Pick<Written, 'offers' | 'stock'> = {
  stock: 25,
  offers: [
    {
      code: 'MIXMATCH',
      kind: 'crossSelling',
      title: { en: 'Buy 2 for Less', ar: 'اشترِ قطعتين بسعر أقل' },
      invitation: {
        en: 'Add another piece and pay less for both',
        ar: 'أضف قطعة أخرى وادفع أقل للقطعتين',
      },
      category: 'znedits-value-mix',
    },
  ],
};

const eveningOut = (quantity: number): Pick<Written, 'concept' | 'discount' | 'stock' | 'offers'> => ({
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
    style: ['shirt', 'Mix & Match Shirt', 'قميص اختر ونسّق', 99, 'cotton', 'sky:pinstripes'],
  },
  crossSellingWhite: {
    ...shirt,
    ...mixAndMatch,
    style: ['shirt', 'Mix & Match White Shirt', 'قميص أبيض اختر ونسّق', 99, 'cotton', 'white'],
  },
  crossSellingLinen: {
    ...shirt,
    ...mixAndMatch,
    style: ['shirt', 'Mix & Match Linen Shirt', 'قميص كتان اختر ونسّق', 99, 'linen', 'sand'],
  },
  crossSellingDenim: {
    ...shirt,
    ...mixAndMatch,
    style: ['shirt', 'Mix & Match Denim Shirt', 'قميص جينز اختر ونسّق', 99, 'denim', 'indigo'],
  },
  crossSellingDots: {
    ...shirt,
    ...mixAndMatch,
    style: ['shirt', 'Mix & Match Dotted Shirt', 'قميص منقّط اختر ونسّق', 99, 'cotton', 'navy:dots'],
    references: [{ kind: 'COMPLETE_THE_COLLECTION', to: ['oneSize', 'coloursOnly'] }],
  },
  crossSellingOlive: {
    ...shirt,
    ...mixAndMatch,
    style: ['shirt', 'Mix & Match Olive Shirt', 'قميص زيتي اختر ونسّق', 99, 'cotton', 'olive'],
  },
  crossSellingFloral: {
    ...shirt,
    ...mixAndMatch,
    style: ['shirt', 'Mix & Match Floral Shirt', 'قميص مزهّر اختر ونسّق', 99, 'viscose', 'coral:floral'],
  },
  crossSellingBlack: {
    ...shirt,
    ...mixAndMatch,
    style: ['shirt', 'Mix & Match Black Shirt', 'قميص أسود اختر ونسّق', 99, 'cotton', 'black'],
  },
  togetherClutch: {
    ...eveningOut(1),
    in: 'women-accessories-bags',
    style: ['clutch', 'Evening Out Clutch', 'حقيبة كلتش للسهرة', 99, 'satin', 'gold silver'],
  },
  togetherBracelets: {
    ...eveningOut(2),
    in: 'women-accessories-jewellery',
    style: ['bracelet', 'Evening Out Bracelet', 'إسوارة للسهرة', 49, 'gold', 'gold'],
  },
  togetherHeels: {
    ...eveningOut(1),
    in: 'women-shoes-heels',
    style: ['heel', 'Evening Out Heels', 'حذاء سهرة بكعب', 159, 'satin', 'black'],
  },
  /** An offer without any product to combine it with. */
  crossSellingEmpty: {
    concept: 'zento',
    in: 'men-accessories',
    style: ['belt', 'Last of Its Kind Belt', 'حزام آخر قطعة من نوعه', 79, 'leather', 'brown'],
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
} satisfies Record<string, Written>;
