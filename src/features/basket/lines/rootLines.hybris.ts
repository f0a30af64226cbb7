import { createSelector } from '@reduxjs/toolkit';
import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { ConfigHelper } from '@/config/ConfigHelper';
import { areaStorage } from '@/features/address/services/areaStorage';
import { AreaSelectionSelector } from '@/features/address/state/AreaSelectionSelector';
import type { CartLine } from '@/features/cart/models/CartLine';
import { flattenEntries } from '@/features/cart/models/entrySections';
import { CartSelector } from '@/features/cart/state/CartSelector';
import { FfsService } from '@/features/product/services/FfsService';
import type { TextKey } from '@/i18n/TextKey';
import { useRequest } from '@/store/useRequest';
import { isFromNearby } from './lineFacts';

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

/** The articles that a store near the shopper can send at once. */
async function loadNearbyArticles(areaCode: string, products: string[]): Promise<string[]> {
  const { storeCode } = (await areaStorage.read()).area;
  if (!storeCode) return [];
  const lines = await FfsService.getFfsProducts({ areaCode, lines: [{ refId: '', products }] });
  return lines.flatMap(({ lineId, availability, availableQty }) =>
    availability && availableQty >= 1 ? lineId : [],
  );
}

/** Tells which lines come from a nearby store. Asks again for each basket and area. */
export function useIsFromNearby(lines: readonly CartLine[]): (line: CartLine) => boolean {
  const area = useSelector(AreaSelectionSelector.getPlainAreaCode);
  const codes = flattenEntries(lines)
    .map(({ productCode }) => productCode)
    .join();
  const { data: nearbyCodes = [], reload } = useRequest(
    () => loadNearbyArticles(area, codes.split(',')),
    area,
  );
  useEffect(() => {
    if (codes && area && ConfigHelper.isFulfillmentModuleEnabled()) reload();
  }, [codes, area, reload]);
  return (line) => isFromNearby(line) || nearbyCodes.includes(line.productCode);
}
