/** How a whole order comes: collected in a store, or brought home. */
export type Way = 'store' | 'home';
