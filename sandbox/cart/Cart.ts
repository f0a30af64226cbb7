import type { CountryCode } from '../catalogue/concepts';
import type { Recipient } from '../delivery/chooseDelivery';
import type { DeliveryMode, Destination } from '../delivery/parcelPlan';
import type { BookedSlot } from '../delivery/slots';
import type { Tender } from '../payment/payments';

/** What a shopper writes on an e-gift card. */
export type Inscription = Partial<Record<string, string>>;

export interface Line {
  /** Stays with the line for as long as the cart lives. */
  id: string;
  sku: string;
  quantity: number;
  /** The line that a warranty or a care plan was bought with. */
  parent?: string;
  /** Comes with its parent for nothing. */
  isGift?: boolean;
  inscription?: Inscription;
  /** Code of what is wrong with the line, until its quantity changes. */
  complaint?: string;
}

/** One basket, whichever back end asks for it: the Hybris one by code or guid, the Broadleaf one by guid. */
export interface Cart {
  code: string;
  guid: string;
  /** E-mail address; nobody's is a guest's. */
  owner?: string;
  country: CountryCode;
  /** Holds what is bought at once, beside the basket. */
  isApart?: boolean;
  /** Takes gift cards and nothing else. */
  isForGiftCards?: boolean;
  /** Rises with each change. */
  version: number;
  lines: Line[];
  vouchers: string[];
  /** Where the shopper wants it. What is virtual comes by e-mail all the same. */
  delivery?: Destination;
  /** How it is to come, also while it isn't known where. */
  mode: DeliveryMode;
  /** By which it is priced until there is an address; empty until one is chosen. */
  area: string;
  recipient?: Recipient;
  /** By a courier of its own, for a price of its own. */
  isSameDay?: boolean;
  /** When the furniture fleet comes. */
  slot?: BookedSlot;
  tenders: Tender[];
  /** First digits of the card that is to pay: its bank may take something off. */
  cardBin?: string;
  /** Added for a charity. */
  donation?: number;
  /** The number of what it became. From then on nobody changes it. */
  order?: string;
  /** Names of products that were taken out because they are no longer sold. */
  removedProducts: string[];
}
