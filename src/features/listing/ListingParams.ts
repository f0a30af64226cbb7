import type { CountdownTimer } from '@/components/media/useCountdown';
import type { StoredCriteria } from '@/features/search/state/SearchState';

/** With what a listing is opened. */
export interface ListingParams {
  searchCriteria?: StoredCriteria;
  /** Under which the opener left the search; its own key is made from it. */
  stackName?: string;
  isResetSearchProducts?: boolean;
  isFromSearch?: boolean;
  /** The search led here by itself. */
  isRedirectUrl?: boolean;
  pageId?: string;
  pageTitle?: string | null;
  searchedString?: string;
  searchQuery?: string;
  /** Called when the shopper goes back. */
  onGoBack?: () => void;
  fromNavigationPath?: string;
  isCategoryPage?: boolean;
  navigationUrl?: string;
  /** Of the sale that the listing belongs to. */
  timer?: CountdownTimer;
  flashSaleTitle?: string;
  /** The menu entry that was pressed. */
  navigationNode?: { title: string };
}
