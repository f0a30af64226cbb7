import { watchCSP } from '@/features/product/state/CrossSellingPromoSaga';
import { watchFfs } from '@/features/product/state/FfsSaga';

/** Watchers that only this root has. */
export const ownWatchers = { watchCSP, watchFfs };
