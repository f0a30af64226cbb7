import { providedLater } from '@/utils/providedLater';

/** The shopper's segments, for the header of voucher calls. */
export const voucherSegment = providedLater<() => Promise<string>>();
