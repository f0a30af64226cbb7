import { createSelector } from '@reduxjs/toolkit';
import { useSelector } from 'react-redux';
import type { CartLine } from '@/features/cart/models/CartLine';
import { CartSelector } from '@/features/cart/state/CartSelector';
import type { TextKey } from '@/i18n/TextKey';

interface Promotion {
  promotion?: { promotionType?: string };
  consumedEntries?: { orderEntryNumber: number }[];
}

const selectCashbackLines = createSelector(CartSelector.getBasketData, (cart) =>
  ((cart?.appliedOrderPromotions ?? []) as Promotion[])
    .filter(({ promotion }) => promotion?.promotionType === 'WALLET_CASHBACK_PROMOTION')
    .flatMap(({ consumedEntries = [] }) => consumedEntries.map(({ orderEntryNumber }) => orderEntryNumber)),
);

/** Lines are marked only if some line of the basket earns cashback. */
export function useCashbackTag({ entryNumber }: CartLine): TextKey | undefined {
  const numbers = useSelector(selectCashbackLines);
  if (numbers.length === 0) return undefined;
  return numbers.includes(entryNumber)
    ? 'ovantiPayWallet:cashbackEligible'
    : 'ovantiPayWallet:cashbackNotEligible';
}

/** Hybris tells with each line whether it ships from abroad. */
export const useForeignLines = (_cart: object | null): void => {};
export const useIsFromAbroad = ({ product }: CartLine): boolean => product?.isInternationalShippable === true;

/** Hybris sends the offers with the lines. */
export const useMarketingMessages = (_lines: readonly CartLine[]): void => {};
export const useMarketingMessage = (line: CartLine): CartLine['marketingMessage'] => line.marketingMessage;
