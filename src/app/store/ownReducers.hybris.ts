import { cspProductDetailReducer } from '@/features/product/state/cspProductDetailReducer';
import { ffsReducer } from '@/features/product/state/ffsReducer';

/** Slices of this root only. */
export const ownReducers = { ffs: ffsReducer, productCSP: cspProductDetailReducer };
