import type { ShopperName } from '../catalogue/shoppers';
import type { SpecialName } from '../catalogue/special';
import type { Means, Tender } from '../payment/payments';
import type { ParcelStep, Return, ReturnStep } from './Order';

export interface PastOrder {
  daysAgo: number;
  goods: [product: SpecialName, quantity: number][];
  tenders?: Tender[];
  codes?: string[];
  fromStore?: boolean;
  /** The last step of each parcel; all have arrived when it is left out. */
  steps?: ParcelStep[];
  cancelled?: [entry: number, quantity: number];
  returned?: { entries: number[]; step: ReturnStep; refundTo?: Return['refundTo'] };
}

const by = (...means: Means[]): Pick<PastOrder, 'tenders'> => ({
  tenders: means.map((kind, at) => (at < means.length - 1 ? { kind, amount: 20 } : { kind })),
});

/** Every way in which an order can go, newest first. */
const everyKind: PastOrder[] = [
  { daysAgo: 0, goods: [['standard', 1]], steps: ['placed'] },
  { daysAgo: 0, goods: [['giftCard', 1]], steps: ['placed'] },
  { daysAgo: 0.5, goods: [['oneSize', 1]], steps: ['placed'], ...by('cash') },
  {
    daysAgo: 1,
    goods: [
      ['largeItem', 1],
      ['standard', 2],
    ],
    steps: ['packed', 'shipped'],
  },
  { daysAgo: 2, goods: [['coloursOnly', 2]], steps: ['shipped'], ...by('cash') },
  { daysAgo: 2.5, goods: [['international', 1]], fromStore: true, steps: ['ready to collect'] },
  { daysAgo: 3, goods: [['storeFulfilled', 1]] },
  {
    daysAgo: 4,
    goods: [
      ['dropShip', 1],
      ['dropShipSecondVendor', 1],
    ],
    steps: ['shipped', 'delivered'],
  },
  { daysAgo: 5, goods: [['standard', 3]] },
  { daysAgo: 6, goods: [['promotion', 3]] },
  {
    daysAgo: 7,
    goods: [
      ['coloursOnly', 1],
      ['coloursOnly', 2],
    ],
    cancelled: [0, 1],
  },
  { daysAgo: 8, goods: [['completeTheLook', 1]], returned: { entries: [0], step: 'return asked' } },
  { daysAgo: 9, goods: [['twelveReviews', 1]], returned: { entries: [0], step: 'return collected' } },
  {
    daysAgo: 12,
    goods: [['noReviews', 2]],
    returned: { entries: [0], step: 'refunded', refundTo: 'wallet' },
  },
  { daysAgo: 14, goods: [['oneReview', 1]], returned: { entries: [0], step: 'refunded' }, ...by('cash') },
  { daysAgo: 15, goods: [['reducedBy30', 1]], returned: { entries: [0], step: 'return stopped' } },
  { daysAgo: 16, goods: [['manyColours', 2]], fromStore: true, codes: ['WELCOME10'] },
  { daysAgo: 18, goods: [['giftCard', 2]] },
  { daysAgo: 20, goods: [['standard', 1]], steps: ['cancelled'] },
  { daysAgo: 22, goods: [['dropShip', 1]], steps: ['not delivered'] },
  { daysAgo: 24, goods: [['fourColours', 1]], fromStore: true, steps: ['not collected'] },
  { daysAgo: 26, goods: [['videoFirst', 1]], ...by('wallet', 'points', 'card') },
  { daysAgo: 29, goods: [['regularSize', 1]], ...by('bank') },
  { daysAgo: 32, goods: [['employeePrice', 1]], ...by('applePay') },
  { daysAgo: 35, goods: [['householdPriceRange', 1]], ...by('tabby') },
  { daysAgo: 38, goods: [['futureCredit', 1]], ...by('tamara') },
  { daysAgo: 41, goods: [['sponsored', 1]], ...by('paypal') },
  {
    daysAgo: 44,
    goods: [
      ['thousands', 1],
      ['international', 1],
      ['withoutPictures', 1],
    ],
    returned: { entries: [0, 1, 2], step: 'refunded' },
  },
  { daysAgo: 60, goods: [['discontinued', 1]] },
  {
    daysAgo: 0.2,
    goods: [
      ['crossSelling', 1],
      ['crossSellingWhite', 1],
      ['noReviews', 1],
    ],
    steps: ['packed'],
  },
];

/** Orders that some shoppers placed before today. The others have none. */
export const pastOrderRows: Partial<Record<ShopperName, PastOrder[]>> = {
  regular: everyKind,
  layla: [
    {
      daysAgo: 30,
      goods: [
        ['standard', 1],
        ['coloursOnly', 1],
        ['oneSize', 2],
      ],
    },
    {
      daysAgo: 75,
      goods: [
        ['manyColours', 2],
        ['reducedBy30', 1],
        ['noReviews', 1],
      ],
    },
  ],
  deletionBlocked: [{ daysAgo: 1, goods: [['standard', 1]], steps: ['shipped'] }],
  /** Needs a wallet before refund and cashback can arrive. */
  unlinked: [{ daysAgo: 3, goods: [['cashback', 1]] }],
  withoutMembership: [{ daysAgo: 3, goods: [['cashback', 1]] }],
};

/** Total number of orders. The older ones are ordinary. */
export const orderCounts: Partial<Record<ShopperName, number>> = { regular: 200, vip: 5 };
