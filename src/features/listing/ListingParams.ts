import type { CountdownTimer } from '@/components/media/useCountdown';
import type { StoredCriteria } from '@/features/search/state/SearchState';

/** Parameters for opening a listing. */
export interface ListingParams {
  searchCriteria?: StoredCriteria;
  /** The key of a search that the opener has prepared. */
  searchKey?: string;
  isResetSearchProducts?: boolean;
  isFromSearch?: boolean;
  /** Set when a search was redirected to this listing. */
  isRedirectUrl?: boolean;
  pageId?: string;
  pageTitle?: string | null;
  /** End of the sale that the listing belongs to. */
  timer?: CountdownTimer;
  flashSaleTitle?: string;
  /** The page that led to the sale, for reports. */
  saleCategory?: string;
  /** The menu entry that was pressed. */
  navigationNode?: { title: string };
}
