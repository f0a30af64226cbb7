import type { UnknownAction } from '@reduxjs/toolkit';
import type { ProductDetail } from '@/models/ProductDetail';
import { stillToCome } from '@/utils/stillToCome';
import type { CompleteTheCollection } from './state/ProductActions';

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
  setReferenceProductDetail: stillToCome(
    'basket',
    'handing the pieces of a look to the page before the basket',
    (_look: CompleteTheCollection): UnknownAction[] => [],
  ),
  requestLiveStock: stillToCome(
    'product',
    'asking the live stock service, where a product has one',
    (_product: ProductDetail): UnknownAction[] => [],
  ),
};
