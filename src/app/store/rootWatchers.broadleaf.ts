import { watchDeliveryPromise } from '@/features/product/broadleaf/watchDeliveryPromise';

/** Watchers that only this root has. */
export const rootWatchers = { watchDeliveryPromise };
