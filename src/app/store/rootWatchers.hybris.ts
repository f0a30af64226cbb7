import { watchPageProduct } from '@/features/product/hybris/watchPageProduct';
import { watchSheetProduct } from '@/features/product/hybris/watchSheetProduct';

/** Watchers that only this root has. */
export const rootWatchers = { watchPageProduct, watchSheetProduct };
