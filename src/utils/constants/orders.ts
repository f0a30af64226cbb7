/** Keys of the delivery promise, one for each way an order reaches the shopper. */
export const CNC_KEY = 'CNC';
export const HD_KEY = 'HD';
export const PICKUP_KEY = 'PICKUP';
