import { isHybris } from '@/root';
import type { Checkout } from './Checkout';

/** The shopper's donation with the order. Only Hybris shops collect. */
export const donationIn = (checkout: Checkout | null): number =>
  (isHybris && (checkout?.cart as { donation?: { value: number } } | undefined)?.donation?.value) || 0;
