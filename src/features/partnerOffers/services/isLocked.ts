import { flagOf } from '@/utils/flagOf';
import type { OfferEntry } from './OffersServiceTypes';

/** True for offers of higher tiers than the member's. */
export const isLocked = ({ is_locked }: Pick<OfferEntry, 'is_locked'>): boolean => flagOf(is_locked) === true;
