import type { Entries } from '@/features/cart/models/Entries';
import { isFromNearby } from '../lineFacts';

/** Broadleaf marks lines from nearby stores itself. */
export const useNearbyLines = (_lines: readonly Entries[]): void => {};
export const useIsFromNearby = isFromNearby;
