import type { Entries } from '@/features/cart/models/Entries';
import { isFromNearby } from '../lineFacts';

/** The cart service says so with each line. */
export const useNearbyLines = (_lines: readonly Entries[]): void => {};
export const useIsFromNearby = isFromNearby;
