import type { Collector } from '@/features/storeLocator/models/Collector';
import type { Denominations } from '../models/Denominations';
import type { EntryNumber, GiftCardCart, GiftCardListResponse } from '../models/GiftCardCart';
import type { GiftCardProductDetail } from '../models/GiftCardProductDetail';
import type { NewGiftCard } from '../state/GiftCardActions';

/** The buyer, who gets e-mails about the order. */
export type Sender = Collector;

/** The back end's calls for buying gift cards. */
export interface GiftCardService {
  loadGiftCard(productCode: string): Promise<GiftCardProductDetail>;
  loadDenominations(productCode: string, design: string): Promise<Denominations[]>;
  createCart(): Promise<GiftCardCart>;
  loadCardList(cartId: string): Promise<GiftCardListResponse>;
  addGiftCard(cartId: string, data: NewGiftCard): Promise<void>;
  updateGiftCard(cartId: string, cartEntryNumber: EntryNumber, data: NewGiftCard): Promise<void>;
  deleteGiftCard(cartId: string, cartEntryNumber: EntryNumber): Promise<void>;
  /** Passes this cart on to the payment step, unless the shopper has left by then. */
  beginPayment(cartId: string, sender: Sender, hasLeft: () => boolean): Promise<void>;
}
