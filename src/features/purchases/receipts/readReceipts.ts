import { toListingPage } from '@/api/toListingPage';
import { readModel } from '@/models/model';
import type { ListingPage } from '@/utils/listingLoader';
import { readEach } from '@/utils/readEach';
import { Receipt } from './Receipt';

export interface ReceiptRecords {
  orderHistoryDataList?: object[];
}

/** A page of the shopper's receipts, as both back ends answer. */
export const readReceipts = (response: ReceiptRecords): ListingPage<Receipt> =>
  toListingPage(
    readEach(response.orderHistoryDataList ?? [], (json) => readModel(Receipt, json)),
    response,
  );
