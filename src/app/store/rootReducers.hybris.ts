import { pageProductReducer } from '@/features/product/hybris/pageProductReducer';
import { sheetProductReducer } from '@/features/product/hybris/sheetProductReducer';

/** Slices of this root only. */
export const rootReducers = { pageProduct: pageProductReducer, sheetProduct: sheetProductReducer };
