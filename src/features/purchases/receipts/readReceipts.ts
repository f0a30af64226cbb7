import { readPageFacts } from '@/api/readPageFacts';
import { readModel } from '@/models/model';
import type { ListingPage } from '@/utils/listingLoader';
import { readEach } from '@/utils/readEach';
import { Receipt } from './Receipt';

export interface ReceiptRecords {
  orderHistoryDataList?: object[];
}

/** A page of the shopper's receipts, as both back ends answer. */
export function readReceipts(response: ReceiptRecords): ListingPage<Receipt> {
  const { number, total = Infinity } = readPageFacts(response);
  const items = readEach(response.orderHistoryDataList ?? [], (json) => readModel(Receipt, json));
  return { items, totalHits: total, number };
}
