import { cspProductDetailReducer } from '@/features/product/state/cspProductDetailReducer';
import { ffsReducer } from '@/features/product/state/ffsReducer';

/** What only this root keeps in the store. */
export const ownReducers = { ffs: ffsReducer, productCSP: cspProductDetailReducer };
