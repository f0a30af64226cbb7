import type { CartLine } from '@/features/cart/models/CartLine';
import type { TextKey } from '@/i18n/TextKey';

/** Broadleaf sends the cashback with each line. */
export const useCashbackTag = ({ itemAdjustments }: CartLine): TextKey | undefined =>
  itemAdjustments.some(({ offerRef }) => offerRef?.attributes?.item_future_credit)
    ? 'ovantiPayWallet:cashbackEligible'
    : undefined;
