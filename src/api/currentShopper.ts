import { providedLater } from '@/utils/providedLater';

/** Id of the signed-in shopper; empty for a guest. The store provides it. */
export const currentShopper = providedLater<() => string>();
