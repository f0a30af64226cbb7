import type { UnknownAction } from '@reduxjs/toolkit';
import type { ProductDetail } from '@/models/ProductDetail';
import { stillToCome } from '@/utils/stillToCome';

export const productToCome = {
  fetchInfographicDataForPDP: stillToCome(
    'experiments',
    'personalised pictures and words of the product page',
    (_product: ProductDetail): UnknownAction[] => [],
  ),
  getHybridPDPABTestingData: stillToCome(
    'experiments',
    'the look of the product page',
    (): UnknownAction[] => [],
  ),
  completeTheCollection: stillToCome(
    'product',
    'finding what completes the collection, for its rail and for the page before the basket',
    (_product: ProductDetail): UnknownAction[] => [],
  ),
  requestLiveStock: stillToCome(
    'product',
    'asking the live stock service, where a product has one',
    (_product: ProductDetail): UnknownAction[] => [],
  ),
};
