import { shopperNow } from '@/store/shopperNow';

/** The shopper's id at the Broadleaf services; empty for a guest. */
export const customerId = shopperNow;
