import type { ListingPage } from '@/utils/listingLoader';
import type { Receipt } from './Receipt';

export interface StoreBrand {
  name: string;
  value: string;
}

/** An article of a receipt with its amounts. */
export interface PrintedItem {
  name: string;
  quantity: number;
  totalPrice: number;
}

export interface ReceiptService {
  /** Newest first; pages are counted from 0, and no brand means all. */
  getPage: (page: number, brand: string) => Promise<ListingPage<Receipt>>;
  /** Brands of the stores in which the shopper has bought. */
  getBrands: () => Promise<StoreBrand[]>;
  getReceipt: (orderNumber: string) => Promise<Receipt>;
  /** Articles with their amounts; undefined if the back end has only the receipt. */
  getPrintedItems: (orderNumber: string) => Promise<PrintedItem[] | undefined>;
}
