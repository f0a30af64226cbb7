/** Delivery of a whole order: collected in a store, or brought home. */
export type DeliveryWay = 'store' | 'home';
