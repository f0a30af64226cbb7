import { cspProductDetailReducer } from '@/features/product/state/cspProductDetailReducer';

/** Slices of this root only. */
export const ownReducers = { productCSP: cspProductDetailReducer };
