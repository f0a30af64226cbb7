import type { CartLine } from '@/features/cart/models/CartLine';
import { isFromNearby } from './lineFacts';

/** Broadleaf marks lines from nearby stores itself. */
export const useNearbyLines = (_lines: readonly CartLine[]) => isFromNearby;
