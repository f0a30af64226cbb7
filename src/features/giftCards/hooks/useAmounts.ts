import { useCallback } from 'react';
import { useLatest } from '@/components/base/useLatest';
import { usePageData } from '@/store/usePageData';
import type { GiftCardProductDetail } from '../models/GiftCardProductDetail';
import { GiftCardRepository } from '../services/GiftCardRepository';

/** The amounts that a design comes in. Those of the first mostly come with the card. */
export function useAmounts(product: GiftCardProductDetail, design: string) {
  const latest = useLatest(product);
  const load = useCallback(async () => {
    const { code, egiftCardSkinCode, denominations } = latest.current;
    const isFirst = design === egiftCardSkinCode;
    if (isFirst && denominations.length > 0) return denominations;
    return (await GiftCardRepository.fetchDenomination(isFirst ? code : design)).denominations;
  }, [design, latest]);
  return usePageData(load);
}
