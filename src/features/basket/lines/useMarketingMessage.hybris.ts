import type { Entries } from '@/features/cart/models/Entries';

/** Hybris sends the offers with the lines. */
export const useMarketingMessages = (_lines: readonly Entries[]): void => {};
export const useMarketingMessage = (line: Entries): Entries['marketingMessage'] => line.marketingMessage;
