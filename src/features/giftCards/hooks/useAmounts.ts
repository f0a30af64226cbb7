import { usePageData } from '@/store/usePageData';
import type { GiftCardProductDetail } from '../models/GiftCardProductDetail';
import { amountsOf } from '../services/amountsOf';

/** The amounts that the chosen design comes in. */
export const useAmounts = (product: GiftCardProductDetail, design: string) =>
  usePageData(() => amountsOf(product, design), design);
