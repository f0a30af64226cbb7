import type { CartLine } from '@/features/cart/models/CartLine';

/** Hybris sends the offers with the lines. */
export const useMarketingMessages = (_lines: readonly CartLine[]): void => {};
export const useMarketingMessage = (line: CartLine): CartLine['marketingMessage'] => line.marketingMessage;
