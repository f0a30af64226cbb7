import { withExtra } from '@/utils/withExtra';
import { BrowseRepository } from './BrowseRepository';
import { fetchAvailability } from './fetchAvailability';
import { type StockRecord, zeroHeldBackStock } from './variants/stockMap';

/** Stock of some articles; 0 for those that the shop holds back. */
export async function fetchSaleableStock(skus: string, warehouse?: string): Promise<StockRecord[]> {
  const [records, availability = []] = await withExtra(
    BrowseRepository.getStockQuantity(skus, warehouse),
    fetchAvailability(skus),
  );
  return zeroHeldBackStock(records, availability);
}
