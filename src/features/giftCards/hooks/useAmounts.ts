import { useCallback } from 'react';
import { useLatest } from '@/components/base/useLatest';
import { usePageData } from '@/store/usePageData';
import type { GiftCardProductDetail } from '../models/GiftCardProductDetail';
import { amountsOf } from '../services/amountsOf';

/** The amounts that the chosen design comes in. */
export function useAmounts(product: GiftCardProductDetail, design: string) {
  const latest = useLatest(product);
  return usePageData(useCallback(() => amountsOf(latest.current, design), [design, latest]));
}
