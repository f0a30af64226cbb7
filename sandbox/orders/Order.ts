import type { Inscription } from '../cart/Cart';
import type { CountryCode } from '../catalogue/concepts';
import type { Shopper } from '../catalogue/shoppers';
import type { Carrier, Destination } from '../delivery/parcelPlan';
import type { Payment } from '../payment/payments';

export interface OrderLine {
  /** Counted from 0. */
  entry: number;
  sku: string;
  quantity: number;
  /** Line of the article that this warranty or free gift belongs to. */
  parent?: number;
  /** Price of all its pieces after offers and codes, which is also their refund. */
  paid: number;
  /** Inscription of a gift card. */
  inscription?: Inscription;
}

export interface Pieces {
  entry: number;
  quantity: number;
}

export type ParcelStep =
  | 'placed'
  | 'packed'
  | 'shipped'
  | 'delivered'
  | 'ready to collect'
  | 'collected'
  | 'cancelled'
  | 'not delivered'
  | 'not collected';

export type ReturnStep =
  'return asked' | 'return collected' | 'refunded' | 'return stopped' | 'return not fetched';

export interface Step<Name> {
  name: Name;
  at: number;
}

/** A shopper's rating of a delivery, or of placing an order. */
export interface DeliveryRating {
  score: number;
  category?: string;
  subCategory?: string;
  comment?: string;
}

export interface Parcel {
  /** The order's number and the parcel's place: "80000012/2". */
  id: string;
  by: Carrier;
  to: Destination;
  slot?: string;
  isSameDay?: boolean;
  items: Pieces[];
  steps: Step<ParcelStep>[];
  rating?: DeliveryRating;
  /** The e-mail with its gift cards could not be delivered. */
  isMailLost?: boolean;
}

export interface Return {
  rma: string;
  items: (Pieces & { reason: string; note: string })[];
  refundTo: 'source' | 'wallet';
  steps: Step<ReturnStep>[];
}

/** An order. Each back end derives its status from the parcels. */
export interface Order {
  number: string;
  /** The back end that took it. */
  source: 'hybris' | 'broadleaf' | 'magento';
  /** The shop that took the order, if it isn't the one whose app shows it. */
  site?: string;
  /** Guid of the cart that was ordered. */
  cart: string;
  /** E-mail address of the account; missing for guests. */
  owner?: string;
  email: string;
  /** The number with its dialling code. */
  mobile: string;
  /** The buyer's groups at that time, which decide the prices. */
  groups?: Shopper['groups'];
  country: CountryCode;
  placedAt: number;
  lines: OrderLine[];
  /** Discount codes. */
  codes: string[];
  parcels: Parcel[];
  returns: Return[];
  payments: Payment[];
  /** Refunded money: to banks and providers, to gift cards, and as credit at the shop. Points aren't included. */
  refunded: { outside: number; giftCards: number; here: number };
  /** Points earned by the order so far. */
  earned: { pending: number; settled: number };
  /** Per cent that the buyer's tier adds to its points. */
  tierBonus?: number;
  deliveryCharge: number;
  cashFee: number;
  /** The donation, which is never refunded. */
  donation?: number;
  rating?: DeliveryRating;
}
