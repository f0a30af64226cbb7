import { watchCSP } from '@/features/product/state/CrossSellingPromoSaga';

/** Watchers that only this root has. */
export const ownWatchers = { watchCSP };
