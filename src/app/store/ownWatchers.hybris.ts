import { watchCSP } from '@/features/product/state/CrossSellingPromoSaga';
import { watchFfs } from '@/features/product/state/FfsSaga';
import { watchAreaSelectionData } from './laterWatchers';

/** Watchers that only this root has. */
export const ownWatchers = { watchAreaSelectionData, watchCSP, watchFfs };
