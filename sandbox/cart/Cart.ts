import type { CountryCode } from '../catalogue/concepts';
import type { Recipient } from '../delivery/chooseDelivery';
import type { DeliveryMode, Destination } from '../delivery/parcelPlan';
import type { BookedSlot } from '../delivery/slots';
import type { Tender } from '../payment/payments';

/** Text that a shopper writes on an e-gift card. */
export type Inscription = Partial<Record<string, string>>;

export interface Line {
  /** Never changes while the cart exists. */
  id: string;
  sku: string;
  quantity: number;
  /** The line that a warranty or a care plan was bought with. */
  parent?: string;
  /** Free gift that came with its parent. */
  isGift?: boolean;
  inscription?: Inscription;
  /** Code of the line's problem, until its quantity changes. */
  complaint?: string;
}

/** A basket, shared by both back ends: Hybris finds it by code or guid, Broadleaf by guid. */
export interface Cart {
  code: string;
  guid: string;
  /** E-mail address; missing for guests. */
  owner?: string;
  country: CountryCode;
  /** True for a cart in which a single product is bought at once, beside the basket. */
  isApart?: boolean;
  /** Takes gift cards and nothing else. */
  isForGiftCards?: boolean;
  /** Rises with each change. */
  version: number;
  lines: Line[];
  vouchers: string[];
  /** Destination of the goods. Digital ones come by e-mail in any case. */
  delivery?: Destination;
  /** Way of delivery, known even before the place is. */
  mode: DeliveryMode;
  /** Area that prices the delivery until there is an address; empty until one is chosen. */
  area: string;
  recipient?: Recipient;
  /** Brought today, by a separate courier at a separate price. */
  isSameDay?: boolean;
  /** Booked time of the furniture fleet. */
  slot?: BookedSlot;
  tenders: Tender[];
  /** First digits of the card that is to pay: its bank may take something off. */
  cardBin?: string;
  /** Added for a charity. */
  donation?: number;
  /** Number of the order that was made from this cart. After that the cart can't be changed. */
  order?: string;
  orderedAt?: number;
  /** Names of products that were taken out because they are no longer sold. */
  removedProducts: string[];
}
