import type { Entries } from '@/features/cart/models/Entries';

/** The lines of this root bring their offers along. */
export const useMarketingMessages = (_lines: readonly Entries[]): void => {};
export const useMarketingMessage = (line: Entries): Entries['marketingMessage'] => line.marketingMessage;
