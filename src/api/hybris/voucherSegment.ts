import { providedLater } from '@/utils/providedLater';

/** The shopper's segments as voucher calls carry them. Filled by the content feature. */
export const voucherSegment = providedLater<() => Promise<string>>();
