import type { UnknownAction } from '@reduxjs/toolkit';
import type { ProductDetail } from '@/models/ProductDetail';
import type { CompleteTheCollection } from './state/ProductActions';

/** What products ask of features that are still to come, each at one place. */
export const neighbours = {
  /** Personalised pictures and words of the product page. */
  fetchInfographicDataForPDP: (_product: ProductDetail): UnknownAction[] => [],
  getHybridPDPABTestingData: (): UnknownAction[] => [],
  /** Hands the pieces of a look to the page before the basket. */
  setReferenceProductDetail: (_look: CompleteTheCollection): UnknownAction[] => [],
  /** Asks the live stock service, where a product has one. */
  requestLiveStock: (_product: ProductDetail): UnknownAction[] => [],
};
