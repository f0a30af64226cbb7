import { readModel } from '@/models/model';
import type { ListingPage } from '@/utils/listingLoader';
import { Receipt } from './Receipt';

export interface ReceiptRecords {
  orderHistoryDataList?: object[];
  totalOrderCount?: number;
}

/** A page of the shopper's receipts, as both back ends answer. */
export const readReceipts = ({
  orderHistoryDataList = [],
  totalOrderCount = 0,
}: ReceiptRecords): ListingPage<Receipt> => ({
  items: orderHistoryDataList.map((json) => readModel(Receipt, json)),
  totalHits: totalOrderCount,
});
