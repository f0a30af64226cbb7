import type { giftCard as english } from '../en/giftCard';
import type { Translated } from '../TextKey';

export const giftCard: Translated<typeof english> = {};
