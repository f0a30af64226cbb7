import type { Entries } from '@/features/cart/models/Entries';
import type { TextKey } from '@/i18n/TextKey';

/** Broadleaf sends the cashback with each line. */
export const useCashbackTag = ({ itemAdjustments }: Entries): TextKey | undefined =>
  itemAdjustments.some(({ offerRef }) => offerRef?.attributes?.item_future_credit)
    ? 'ovantiPayWallet:cashbackEligible'
    : undefined;
