import { createSelector } from '@reduxjs/toolkit';
import { useSelector } from 'react-redux';
import type { CartLine } from '@/features/cart/models/CartLine';
import { CartSelector } from '@/features/cart/state/CartSelector';
import type { TextKey } from '@/i18n/TextKey';

interface Promotion {
  promotion?: { promotionType?: string };
  consumedEntries?: { orderEntryNumber: number }[];
}

/** Lines that earn cashback. */
const earning = createSelector(CartSelector.getBasketData, (cart) =>
  ((cart?.appliedOrderPromotions ?? []) as Promotion[])
    .filter(({ promotion }) => promotion?.promotionType === 'WALLET_CASHBACK_PROMOTION')
    .flatMap(({ consumedEntries = [] }) => consumedEntries.map(({ orderEntryNumber }) => orderEntryNumber)),
);

/** Lines are marked only if some line of the basket earns cashback. */
export function useCashbackTag({ entryNumber }: CartLine): TextKey | undefined {
  const numbers = useSelector(earning);
  if (numbers.length === 0) return undefined;
  return numbers.includes(entryNumber)
    ? 'ovantiPayWallet:cashbackEligible'
    : 'ovantiPayWallet:cashbackNotEligible';
}
